namespace Kestrune.Ads;

/// <summary>A place in the game where the player may watch an ad for a reward.</summary>
public sealed class RewardedVideoPlacement(string id)
{
    public string Id { get; set; } = id;
}
