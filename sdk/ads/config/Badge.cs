namespace Kestrune.Ads;

/// <summary>A badge in the configuration. Only its name is used.</summary>
public sealed class Badge;
