namespace Kestrune.Ads;

/// <summary>One id at one provider, for one format: it is idle, waits for an ad, or holds one.</summary>
public interface IAdUnit
{
    Action<IAdUnit, AdInfo>? OnLoaded { get; set; }

    Action<IAdUnit, ErrorInfo>? OnFailedToLoad { get; set; }

    Action<IAdUnit, AdInfo>? OnShown { get; set; }

    Action<IAdUnit, AdInfo>? OnClicked { get; set; }

    Action<IAdUnit, AdInfo>? OnHidden { get; set; }

    Action<IAdUnit, ErrorInfo>? OnFailedToDisplay { get; set; }

    Action<IAdUnit>? OnExpired { get; set; }

    IAdUnitSettings Settings { get; }

    /// <summary>The settings name an id now, whatever the last request used.</summary>
    bool IsConfigured { get; }

    bool IsLoading { get; }

    bool IsLoaded { get; }

    string? Tag { get; }

    /// <summary>The id that the last request used.</summary>
    string AdUnitId { get; }

    /// <summary>The ad that is loaded or on the screen; otherwise an empty record.</summary>
    AdInfo AdInfo { get; }

    /// <summary>The revenue by which the ad is ranked against others.</summary>
    double RankingRevenue { get; }

    string RankingRevenueDescription { get; }

    string Mediation { get; }

    /// <summary>"interstitial" or "rewarded".</summary>
    string AnalyticsType { get; }

    /// <summary>The least price, per thousand, of the last request; -1 for none.</summary>
    float CpmFloor { get; }

    CpmFloorProvider? CpmFloorProvider { get; set; }

    /// <summary>Ties together the events of one request and of its show.</summary>
    int FunnelId { get; set; }

    string? AdSlotId { get; set; }

    AdStats.RequestSlotId? RequestSlotId { get; set; }

    DateTime RequestStartedTime { get; }

    /// <summary>Does nothing unless the unit is idle and has an id.</summary>
    void Request(int retryCount);

    void CheckIfExpired();

    /// <summary>The callback gets true when an interstitial was displayed, or a video earned its reward.</summary>
    void Show(Action<bool>? callback);

    /// <summary>Stops listening to the provider and forgets all handlers.</summary>
    void Destroy();
}
