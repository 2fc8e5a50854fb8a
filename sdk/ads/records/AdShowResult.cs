namespace Kestrune.Ads;

/// <summary>The result of a request to show an ad.</summary>
public sealed class AdShowResult
{
    public static readonly AdShowResult Fail = new() { Task = System.Threading.Tasks.Task.FromResult(false) };

    /// <summary>The show has begun. The task says how it ends.</summary>
    public bool WasShown { get; init; }

    public AdInfo? AdInfo { get; init; }

    /// <summary>Grows when a second interstitial follows the first.</summary>
    public List<AdInfo>? Ads { get; init; }

    /// <summary>Ends when the ad is closed: true when enough of it was watched.</summary>
    public required Task<bool> Task { get; init; }
}
