namespace Kestrune.Ads;

/// <summary>A place in the game where a full-screen ad may come between.</summary>
public sealed class InterstitialPlacement(string id)
{
    public string Id { get; set; } = id;
}
