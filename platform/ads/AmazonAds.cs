using Engine;

namespace Platform;

/// <summary>Stands in for the service that bids for an ad before the mediation chooses one. It only says whether it would have bid.</summary>
public sealed class AmazonAds
{
    public static readonly Answer<bool> Bids = new("ad_prebids", "whether a request for a pre-bid gets one; true", () => true);

    static readonly PerGame<AmazonAds> instance = new(() => new AmazonAds());

    public static AmazonAds Instance => instance.Value;

    public bool IsInitialized { get; private set; }

    public bool IsLogging { get; private set; }

    public bool IsTesting { get; private set; }

    public APSAdRequest? LastRequest { get; internal set; }

    public void Initialize(string key) => IsInitialized = key != "";

    public void EnableLogging(bool on) => IsLogging = on;

    public void EnableTesting(bool on) => IsTesting = on;
}
