namespace Kestrune.Ads;

/// <summary>Where an ad is about to cover the game.</summary>
public sealed record AdWillBeShownEventArgs(string Placement);
