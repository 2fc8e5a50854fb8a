namespace Platform;

/// <summary>A deep link that was opened.</summary>
public sealed record AdjustDeeplink(string Link);
