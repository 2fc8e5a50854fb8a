namespace KestRune.Attribution;

/// <summary>The packaged settings for a build that brings AppsFlyer's own library along.</summary>
public sealed record AppsFlyerConfig(string? DevKey, string? AppleAppId, bool DebugEnabled);
