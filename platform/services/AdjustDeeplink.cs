namespace Platform;

/// <summary>An address of the game's own that somebody opened.</summary>
public sealed record AdjustDeeplink(string Link);
