namespace Kestrune.Ads;

/// <summary>What was shown for one opportunity.</summary>
/// <param name="Placement">Null for a banner.</param>
/// <param name="Ads">In their order: two after a pair of interstitials, otherwise one.</param>
public sealed record AdWasShownEventArgs(string? Placement, List<AdInfo> Ads);
