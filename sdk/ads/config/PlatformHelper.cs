namespace Kestrune.Ads;

/// <summary>Chooses between the two values that the configuration keeps for the two kinds of phone.</summary>
public static class PlatformHelper
{
    /// <summary>The game counts as Android everywhere.</summary>
    public static string? GetId(string? ios, string? android) => android;
}
