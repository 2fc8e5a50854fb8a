namespace Platform;

/// <summary>
/// The version of the system's programming interface. The game's servers know one kind of system only, so a desktop counts
/// as a recent one of that kind.
/// </summary>
public static class SystemVersion
{
    public static readonly Answer<int> ApiLevel = new("api_level", "the version of the phone's system; 34", () => 34);

    /// <summary>As such a system describes itself: the third word is its version, which players know it by.</summary>
    public static string Description => $"Android OS {VersionOf(ApiLevel.Value)} / API-{ApiLevel.Value}";

    static int VersionOf(int apiLevel) => apiLevel - (apiLevel >= 32 ? 20 : 19);
}
