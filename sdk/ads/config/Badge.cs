namespace Kestrune.Ads;

/// <summary>Only its name counts.</summary>
public sealed class Badge;
