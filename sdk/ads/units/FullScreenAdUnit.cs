/*
 * Carries one ad through its life: Request asks the provider for it, HandleLoaded or
 * HandleFailedToLoad takes the answer, Show spends it, and HandleHidden or HandleFailedToDisplay
 * clears its record. The subclasses supply the provider calls and connect the Handle methods to
 * the provider's events. Those events are shared by the provider's units, so the handlers compare
 * the reported id with AdUnitId first. IsLoading and IsLoaded guard against a second request,
 * while showing and destroyed let a dropped unit finish a running show.
 */
using Engine;
using KestRune;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <summary>What the units of both formats do alike: requesting, showing, and passing on the provider's reports about their id.</summary>
public abstract class FullScreenAdUnit : IAdUnit
{
    protected readonly AdProvider adProvider;
    protected readonly AdStats stats;

    readonly AdFormat format;
    readonly AnalyticsHelper analyticsHelper;
    readonly PublisherSignals publisherSignals;
    int requestCount;
    /// <summary>
    /// True from the start of Show until its callback arrives or the provider call throws. Destroy
    /// reads it to decide whether it must wait.
    /// </summary>
    bool showing;
    /// <summary>
    /// Once set it stays set, and answers to a load are ignored from then on.
    /// </summary>
    bool destroyed;

    private protected FullScreenAdUnit(
        AdFormat format,
        AdProvider adProvider,
        AnalyticsHelper analyticsHelper,
        PublisherSignals publisherSignals,
        AdStats stats,
        string? tag,
        IAdUnitSettings settings)
    {
        this.format = format;
        this.adProvider = adProvider;
        this.analyticsHelper = analyticsHelper;
        this.publisherSignals = publisherSignals;
        this.stats = stats;
        Tag = tag;
        Settings = settings;
        Mediation = adProvider.Name;
        // Has to precede the next line, because EmptyAdInfo is built from AdUnitId.
        AdUnitId = GetAdUnitId();
        AdInfo = EmptyAdInfo;
    }

    public Action<IAdUnit, AdInfo>? OnLoaded { get; set; }

    public Action<IAdUnit, ErrorInfo>? OnFailedToLoad { get; set; }

    public Action<IAdUnit>? OnExpired { get; set; }

    public Action<IAdUnit, AdInfo>? OnShown { get; set; }

    public Action<IAdUnit, AdInfo>? OnClicked { get; set; }

    public Action<IAdUnit, AdInfo>? OnHidden { get; set; }

    public Action<IAdUnit, ErrorInfo>? OnFailedToDisplay { get; set; }

    public IAdUnitSettings Settings { get; }

    public bool IsConfigured => GetAdUnitId() != "";

    public bool IsLoading { get; set; }

    public bool IsLoaded { get; set; }

    public string? Tag { get; set; }

    public string AdUnitId { get; set; }

    public AdInfo AdInfo { get; set; }

    public AdInfo EmptyAdInfo => AdInfo.Empty(AdUnitId);

    public abstract double RankingRevenue { get; }

    public abstract string RankingRevenueDescription { get; }

    public string Mediation { get; set; }

    public string AnalyticsType => format.Name;

    public float CpmFloor { get; set; }

    public CpmFloorProvider? CpmFloorProvider { get; set; }

    public int FunnelId { get; set; }

    public string? AdSlotId { get; set; }

    public AdStats.RequestSlotId? RequestSlotId { get; set; }

    public DateTime RequestStartedTime { get; set; }

    /// <summary>Since the last show began.</summary>
    protected bool FailedToDisplay { get; private set; }

    static DateTime Now => RunningGame.Current.Clock.UtcNow;

    public string GetAdUnitId() => Settings.AdUnitId ?? "";

    /// <summary>
    /// As async void it gives the caller nothing to await, and an exception leaving it could not be
    /// caught there. Failures therefore end in the journal and in OnFailedToLoad.
    /// </summary>
    public async void Request(int retryCount)
    {
        Log.Logger.Info?.Log($"[RORIDU][Ads] Request {format.Noun} {this}");
        if (!IsConfigured || IsLoading || IsLoaded)
        {
            Log.Info($"[RORIDU][Ads] Request {format.Noun} skipped: configured={IsConfigured} loading={IsLoading} loaded={IsLoaded}");
            return;
        }

        // Set before the first await, so that a second call made while the price floor is still
        // being fetched is turned away.
        IsLoading = true;
        try
        {
            await SendRequest(retryCount);
        }
        catch (Exception error)
        {
            // No answer will come, and the slot waits for one.
            RunningGame.Current.Journal.Exception(error);
            // If the provider answered before it threw, IsLoading is already false, and the slot
            // does not get a second answer to the same request.
            if (IsLoading) HandleFailedToLoad(new ErrorInfo { AdUnitId = AdUnitId, Message = error.Message });
        }
    }

    public abstract void CheckIfExpired();

    public void Show(Action<bool>? callback)
    {
        // Clearing IsLoaded now lets the next ad be requested while this one is on the screen.
        // FailedToDisplay must be cleared too, or an earlier failure would count against this
        // show.
        IsLoaded = FailedToDisplay = false;
        showing = true;
        try
        {
            ShowAtProvider(result =>
            {
                // Runs before the caller's callback, so that the callback finds the show over. An
                // exception it throws then fails the filter below and is not reported as a display
                // failure.
                EndShow();
                callback?.Invoke(result);
            });
        }
        catch (Exception error) when (showing)
        {
            // The ad is spent all the same, so the slot has to hear of it.
            HandleFailedToDisplay(new ErrorInfo { AdUnitId = AdUnitId, Message = error.Message });
            // Comes after the failure report, because for a destroyed unit it drops the handlers
            // that should hear of it.
            EndShow();
            throw;
        }
    }

    public void Destroy()
    {
        // Set even when a show delays the rest: EndShow looks at it and calls Destroy again, which
        // then runs to its end.
        destroyed = true;

        // A new configuration may drop a unit whose ad is on the screen. That show is still followed to its end.
        if (showing) return;
        OnLoaded = OnShown = OnClicked = OnHidden = null;
        OnFailedToLoad = OnFailedToDisplay = null;
        OnExpired = null;
        Unsubscribe();
    }

    public override string ToString() => $"({Mediation},\"{AdUnitId}\",{format.SlotType})";

    /// <summary>The number of this request among all of its format in this run.</summary>
    protected abstract int CountRequest();

    protected abstract void RequestAtProvider();

    protected abstract void ShowAtProvider(Action<bool> callback);

    protected abstract void Unsubscribe();

    protected void HandleLoaded(AdInfo adInfo)
    {
        // The showing handlers below leave out the test for destroyed, since a show outlives
        // Destroy; a late load has nobody to serve.
        if (adInfo.AdUnitId != AdUnitId || destroyed) return;
        (AdInfo, IsLoading, IsLoaded) = (adInfo, false, true);
        Log.Logger.Info?.Log($"[RORIDU][Ads] Loaded {format.Noun} {this}");
        LogEvent(format.RequestSuccess, analyticsHelper.SetAdInfoAnalyticsPayload(AnswerPayload(), adInfo));
        OnLoaded?.SafeInvoke(this, adInfo);
    }

    protected void HandleFailedToLoad(ErrorInfo errorInfo)
    {
        if (errorInfo.AdUnitId != AdUnitId || destroyed) return;
        (AdInfo, IsLoading, IsLoaded) = (EmptyAdInfo, false, false);
        Log.Logger.Info?.Log($"[RORIDU][Ads] Failed to load {format.Noun} {this}");
        var payload = AnswerPayload();
        payload["error"] = errorInfo.Message;
        if (format == AdFormat.Interstitial && !string.IsNullOrEmpty(errorInfo.AuctionId)) payload["auction_id"] = errorInfo.AuctionId;
        LogEvent(format.FailedToLoad, payload);
        OnFailedToLoad?.SafeInvoke(this, errorInfo);
    }

    protected void HandleExpired(string adUnitId)
    {
        if (adUnitId != AdUnitId || destroyed) return;
        Log.Logger.Info?.Log($"[RORIDU][Ads] Expired {format.Noun} {this}");
        // The network name has to be read before the next line empties AdInfo.
        LogEvent(format.Expired, new() { ["network"] = AdInfo.NetworkName });
        AdInfo = EmptyAdInfo;
        OnExpired?.SafeInvoke(this);
    }

    protected void HandleShown(AdInfo adInfo)
    {
        if (adInfo.AdUnitId == AdUnitId) OnShown?.SafeInvoke(this, adInfo);
    }

    protected void HandleClicked(AdInfo adInfo)
    {
        if (adInfo.AdUnitId == AdUnitId) OnClicked?.SafeInvoke(this, adInfo);
    }

    protected void HandleHidden(AdInfo adInfo)
    {
        if (adInfo.AdUnitId != AdUnitId) return;
        // Happens before OnHidden, so a handler that looks at the unit no longer sees the spent
        // ad; the ad's own record reaches it as the argument.
        ForgetSpentAd();
        OnHidden?.SafeInvoke(this, adInfo);
    }

    protected void HandleFailedToDisplay(ErrorInfo errorInfo)
    {
        if (errorInfo.AdUnitId != AdUnitId) return;
        Log.Logger.Info?.Log($"[RORIDU][Ads] Failed to display {format.Noun} {this}");
        // InterstitialAdUnit turns this into the result of the show, so it must be set before the
        // provider calls back.
        FailedToDisplay = true;
        ForgetSpentAd();
        OnFailedToDisplay?.SafeInvoke(this, errorInfo);
    }

    async Task SendRequest(int retryCount)
    {
        publisherSignals.SetSignals();
        requestCount = CountRequest();
        FunnelId = ++stats.Lifetime.FunnelId;
        // Read again for each request, as the settings may name another id by now. The handlers
        // compare with this value, so it must be set before the provider is asked.
        AdUnitId = GetAdUnitId();
        // Awaited before the event is logged, because the event carries the floor. Without a
        // provider of floors it is -1.
        CpmFloor = CpmFloorProvider == null ? -1 : await CpmFloorProvider.GetCpmFloor();
        LogEvent(format.Request, new() { ["count"] = requestCount, ["retry_count"] = retryCount, ["cpm_floor"] = CpmFloor });
        // Taken after the wait for the floor: if the floor takes 200 ms and the ad 800 ms, the
        // answer reports a time of 800.
        RequestStartedTime = Now;
        if (adProvider.Initialized && AdUnitId != "") RequestAtProvider();
        else IsLoading = false;
    }

    void EndShow()
    {
        showing = false;
        // Completes a Destroy that came during the show; showing is false by now, so it no longer
        // returns early.
        if (destroyed) Destroy();
    }

    // The next ad may have been loaded while this one was on the screen.
    void ForgetSpentAd()
    {
        // If ad B was loaded while A was on the screen, IsLoaded is true and AdInfo describes B,
        // so it must survive the end of A.
        if (!IsLoaded) AdInfo = EmptyAdInfo;
    }

    Dictionary<string, object?> AnswerPayload() =>
        new() { ["count"] = requestCount, ["time"] = (Now - RequestStartedTime).TotalMilliseconds, ["cpm_floor"] = CpmFloor };

    /// <summary>
    /// Adds to each event the fields that tie it to its unit, slot and funnel, then merges in what
    /// the floor provider reports. The payload passed in is changed, so callers hand over a fresh
    /// one.
    /// </summary>
    void LogEvent(string eventName, Dictionary<string, object?> payload)
    {
        payload["adunit"] = AdUnitId;
        payload["adunit_tag"] = Tag;
        payload["mediation"] = Mediation;
        payload["ad_slot_id"] = AdSlotId;
        payload["funnel_id"] = FunnelId;
        payload["request_slot_id"] = RequestSlotId?.Get();
        analyticsHelper.LogEvent(eventName, payload.Merge(CpmFloorProvider?.AnalyticsPayload));
    }
}
