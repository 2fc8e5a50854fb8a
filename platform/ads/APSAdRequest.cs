namespace Platform;

/// <summary>One request for a pre-bid. Only the mediation understands its answer.</summary>
/// <param name="SlotId">The place in the game for which it bids.</param>
/// <param name="Mediation">Who is handed the bid.</param>
public abstract record APSAdRequest(string SlotId, string Mediation)
{
    public event Action<object>? onSuccess;

    public event Action<object>? onFailedWithError;

    public async void LoadAd()
    {
        AmazonAds.Instance.LastRequest = this;
        await AdShelf.Delay();
        (AmazonAds.Instance.IsInitialized && AmazonAds.Bids.Value ? onSuccess : onFailedWithError)?.Invoke(new object());
    }
}

public sealed record APSInterstitialAdRequest(string SlotId, string Mediation) : APSAdRequest(SlotId, Mediation);

public sealed record APSBannerAdRequest(int Width, int Height, string SlotId, string Mediation) : APSAdRequest(SlotId, Mediation);
