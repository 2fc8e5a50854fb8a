namespace Kestrune.Ads;

/// <summary>What came of the wish to show an ad.</summary>
public sealed class AdShowResult
{
    public static readonly AdShowResult Fail = new() { Task = System.Threading.Tasks.Task.FromResult(false) };

    public bool WasShown { get; init; }

    /// <summary>Ends when the ad is closed: true when it was seen as far as it has to be.</summary>
    public required Task<bool> Task { get; init; }
}
