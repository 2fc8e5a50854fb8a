namespace Kestrune.Analytics;

/// <summary>The categories that the module's own components answer to.</summary>
public static class AnalyticsCategoryNames
{
    public const string Global = "Global";

    /// <summary>The event carries how much memory the device has left.</summary>
    public const string MemoryInfo = "MemoryInfo";

    /// <summary>The event goes to no other sink than that of Firebase.</summary>
    public const string FirebaseOnly = "FirebaseOnly";
}
