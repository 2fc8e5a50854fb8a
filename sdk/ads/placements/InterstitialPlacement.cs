namespace Kestrune.Ads;

/// <summary>A place in the game where an interstitial may come.</summary>
public sealed class InterstitialPlacement(string id)
{
    public string Id { get; set; } = id;
}
