/*
 * Keeps one slot supplied by walking through its units in order, one request at a time. Load
 * starts or continues a pass, and the units' callbacks drive it from there: a failure calls Load
 * again for the next unit, while a load ends the pass and raises OnLoaded. When the units run out,
 * a routine waits and then starts a fresh pass. The field index holds the place in the pass, and
 * NoPass in it means that the next attempt first lets the layout reload. SetParent chains slots,
 * so that one slot's ad sets the price floor for another.
 */
using Engine;
using KestRune;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <summary>Asks the units of a slot in turn until one has an ad; when none has, it waits and begins again.</summary>
public sealed class AdSlotLoader : IAdSlotLoader
{
    const int NoPass = -1;
    const float ShortestWait = 1;

    readonly AdManager adManager;
    readonly string type;
    /// <summary>
    /// Failures since the last load or reset, by ad unit id, so units with the same id share one
    /// count and a unit made anew by the layout keeps its count.
    /// </summary>
    readonly Dictionary<string, int> failCounts = [];
    float? parentCpm;
    int index = NoPass;
    bool retryRequestPending;
    bool asking;
    bool askAgain;

    public AdSlotLoader(AdManager adManager, string name, string type, IAdSlotLayout layout)
    {
        this.adManager = adManager;
        this.type = type;
        Name = name;
        AdSlotLayout = layout;
        ReloadAdUnits();
        RequestSlotId.Generate();
    }

    public string Name { get; }

    public Action<AdInfo>? OnLoaded { get; set; }

    public int RetryCount { get; private set; }

    public IAdSlotLayout AdSlotLayout { get; }

    public IRequestThrottler? RequestThrottler { get; set; }

    public AdStats.RequestSlotId RequestSlotId { get; } = new();

    public bool IsLoading => AdUnits.Exists(unit => unit.IsLoading);

    public bool IsLoaded => AdUnits.Exists(unit => unit.IsLoaded);

    List<IAdUnit> AdUnits => AdSlotLayout.AdUnits;

    public void Load()
    {
        // A unit that fails at once comes back here from inside its request; a long row of those would overflow the stack.
        askAgain = true;
        if (asking) return;
        asking = true;
        try
        {
            while (askAgain)
            {
                // Cleared before the call, so that a Load from inside it sets the flag again and
                // the loop goes round once more.
                askAgain = false;
                AskNextAdUnit();
            }
        }
        finally
        {
            // Without the finally, an exception from a request would leave asking set, and Load
            // would return early from then on.
            asking = false;
        }
    }

    public void ResetLimits()
    {
        Log.Info($"[RORIDU][Ads] Resetting limits for ad slot \"{Name}\"");
        failCounts.Clear();
        foreach (var unit in AdUnits) unit.CpmFloorProvider?.OnReset();
    }

    /// <summary>Each time the parent has an ad, this slot tries to find one that earns more.</summary>
    public void SetParent(IAdSlotLoader parent) => parent.OnLoaded += adInfo =>
    {
        // Revenue is for one ad and the floor for a thousand: 0.004 becomes 4. Unknown revenue
        // gives -1, the value for no floor.
        parentCpm = adInfo.HasKnownRevenue ? (float)adInfo.Revenue * 1000 : -1;
        ResetLimits();
        Load();
    };

    /// <summary>
    /// A limit of -1 means none. With a limit of 2, the second failure in a row makes the test 2
    /// &gt;= 2, and the unit is passed over.
    /// </summary>
    public bool HitRequestLimit(IAdUnit unit) => unit.Settings.RequestCountLimit != -1 && FailCount(unit) >= unit.Settings.RequestCountLimit;

    int FailCount(IAdUnit unit) => failCounts.GetValueOrDefault(unit.AdUnitId);

    void ReloadAdUnits()
    {
        AdSlotLayout.Reload();
        foreach (var unit in AdUnits)
        {
            unit.RequestSlotId = RequestSlotId;
            unit.AdSlotId = Name;
            // The layout may have kept its units since the last reload. Taking the handler off
            // first, which does nothing when it is absent, keeps one subscription instead of
            // adding one more with each pass.
            unit.OnLoaded = unit.OnLoaded - OnAdUnitLoaded + OnAdUnitLoaded;
            unit.OnFailedToLoad = unit.OnFailedToLoad - OnAdUnitFailedToLoad + OnAdUnitFailedToLoad;
            unit.OnExpired = unit.OnExpired - OnAdUnitExpired + OnAdUnitExpired;
            unit.OnFailedToDisplay = unit.OnFailedToDisplay - OnAdUnitFailedToDisplay + OnAdUnitFailedToDisplay;
            unit.OnHidden = unit.OnHidden - OnAdUnitHidden + OnAdUnitHidden;
        }
    }

    void AskNextAdUnit()
    {
        if (IsLoading || IsLoaded) return;
        // Has to follow the check above, because a reload may destroy units, and with them an ad
        // that is ready or on its way.
        if (index == NoPass) ReloadAdUnits();
        if (!IsWorthAsking()) return;
        if (NextAdUnit() is not { } unit)
        {
            index = NoPass;
            adManager.RoutineHelper.StartRoutine(RetryRequest());
            return;
        }

        if (parentCpm is { } floor) unit.CpmFloorProvider?.BaseCpmFloor = floor;
        unit.Request(RetryCount);
    }

    // When this is false there is no retry: the slot rests until a show, a new session or its parent starts it again.
    bool IsWorthAsking()
    {
        if (!AdUnits.Exists(unit => unit.IsConfigured))
        {
            Log.Info($"[RORIDU][Ads] Ad slot \"{Name}\" has no adunits configured");
            return false;
        }

        if (AdUnits.Where(unit => unit.IsConfigured).All(HitRequestLimit))
        {
            Log.Info($"[RORIDU][Ads] Ad slot \"{Name}\" load skipped due to all adunits hit request limit");
            index = NoPass;
            return false;
        }

        if (RequestThrottler?.ShouldThrottle() != true) return true;
        Log.Info($"[RORIDU][Ads] Ad slot \"{Name}\" skipped due to memory pressure");
        adManager.Proxy.Analytics.SendAdEvent(
            AnalyticEvents.AdRequestThrottled, new() { ["ad_slot_id"] = Name, ["request_slot_id"] = RequestSlotId.Get() });
        return false;
    }

    IAdUnit? NextAdUnit()
    {
        while (++index < AdUnits.Count)
        {
            var unit = AdUnits[index];
            if (!unit.IsConfigured)
            {
                // A unit without an id would never answer.
                Log.Info($"[RORIDU][Ads] Ad slot \"{Name}\" adunit {unit} not configured");
                continue;
            }

            var (mayLoad, limit) = (!HitRequestLimit(unit), unit.Settings.RequestCountLimit);
            Log.Logger.Info?.Log($"[RORIDU][Ads] Ad slot \"{Name}\" adunit {unit} request limit ({FailCount(unit)} < {limit}) -> {mayLoad}");
            if (mayLoad) return unit;
        }

        return null;
    }

    IEnumerator<Wait?> RetryRequest()
    {
        // Loads from other callbacks can finish another pass during the wait. One routine is
        // enough, and RetryCount then rises once per wait.
        if (retryRequestPending) yield break;
        retryRequestPending = true;
        var seconds = Math.Max(adManager.AdsConfigManager.GetRetryRequestTimeout(++RetryCount, Name), ShortestWait);
        Log.Logger.Info?.Log($"[RORIDU][Ads] Ad slot (\"{Name}\",{type}) retry request in {seconds} seconds");
        yield return Wait.RealSeconds(seconds);
        retryRequestPending = false;
        Load();
    }

    void OnAdUnitLoaded(IAdUnit unit, AdInfo adInfo)
    {
        RequestSlotId.Generate();
        index = NoPass;
        RetryCount = failCounts[unit.AdUnitId] = 0;
        unit.CpmFloorProvider?.OnLoaded();
        OnLoaded?.SafeInvoke(adInfo);
    }

    void OnAdUnitFailedToLoad(IAdUnit unit, ErrorInfo errorInfo)
    {
        unit.CpmFloorProvider?.OnFailedToLoad();
        // Must precede Load, whose limit check reads this count.
        failCounts[unit.AdUnitId] = FailCount(unit) + 1;

        // A slot that is waiting for its retry has only overheard another slot with the same id. Two such slots would restart each other
        // for ever.
        if (index != NoPass || !retryRequestPending) Load();
    }

    void OnAdUnitHidden(IAdUnit unit, AdInfo adInfo) => Load();

    void OnAdUnitExpired(IAdUnit unit) => Load();

    void OnAdUnitFailedToDisplay(IAdUnit unit, ErrorInfo errorInfo) => Load();
}
