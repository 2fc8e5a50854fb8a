namespace Kestrune.Ads;

/// <summary>What came of the wish to show an ad.</summary>
public sealed class AdShowResult
{
    public static readonly AdShowResult Fail = new() { Task = System.Threading.Tasks.Task.FromResult(false) };

    /// <summary>The show has begun; how it ends, the task says.</summary>
    public bool WasShown { get; init; }

    public AdInfo? AdInfo { get; init; }

    /// <summary>Grows when a second interstitial follows the first.</summary>
    public List<AdInfo>? Ads { get; init; }

    /// <summary>Ends when the ad is closed: true when it was seen as far as it has to be.</summary>
    public required Task<bool> Task { get; init; }
}
