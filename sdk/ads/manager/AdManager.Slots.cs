/*
 * Builds the ad slots of each format from the configuration, asks them for ads and ranks the units
 * to show. The start must run InitAdLoaders once and then InitRequestThrottling, which walks the
 * lists that the first has filled. Afterwards requests go to the root loaders, while Select asks
 * the format's selector for candidates. Units come from the provider whose name is asked for, and
 * are tied to the manager's load events on the way. Until Initialized is true, requests are
 * dropped with a warning.
 */
using KestRune;
using Kestrune.Logging;
using Kestrune.Validation;

namespace Kestrune.Ads;

/// <content>The slots and their units: making them, filling them, and choosing among them.</content>
public partial class AdManager
{
    const string HouseSlotName = "kestrune_interstitial";

    /// <summary>
    /// Slots without a parent, which the public list holds as well. Loads and limit resets go to
    /// these; throttling and expiry checks go to the whole list.
    /// </summary>
    readonly List<IAdSlotLoader> rootInterstitialLoaders = [];
    readonly List<IAdSlotLoader> rootRewardedVideoLoaders = [];
    /// <summary>
    /// Null until InitAdLoaders has run; Select does not touch it before Initialized is true.
    /// </summary>
    IAdUnitSelector interstitialSelector = null!;
    IAdUnitSelector rewardedVideoSelector = null!;

    /// <summary>A unit raises this only for listeners that were there when it was made.</summary>
    public event Action<IAdUnit, AdInfo>? AdUnitLoaded;

    /// <inheritdoc cref="AdUnitLoaded"/>
    public event Action<IAdUnit, ErrorInfo>? AdUnitFailedToLoad;

    /// <summary>They are made once, at the start: a slot that a later configuration brings waits for the next run.</summary>
    public List<IAdSlotLoader> InterstitialAdSlotLoaders { get; } = [];

    /// <inheritdoc cref="InterstitialAdSlotLoaders"/>
    public List<IAdSlotLoader> RewardedVideoAdSlotLoaders { get; } = [];

    /// <summary>
    /// Looks at the first candidate alone, since that is the one a show takes: a loaded second
    /// behind an unloaded first gives false, and so does the null before the start has ended.
    /// </summary>
    public bool HasCachedInterstitial => SelectInterstitialAdUnit() is [{ IsLoaded: true }, ..];

    public bool HasCachedRewardedVideo => SelectRewardedVideoAdUnit() is [{ IsLoaded: true }, ..];

    protected IRequestThrottler? InterstitialRequestThrottler { get; set; }

    protected IRequestThrottler? RewardedVideoRequestThrottler { get; set; }

    public virtual void RequestInterstitial() => Load(rootInterstitialLoaders, nameof(RequestInterstitial));

    public virtual void RequestRewardedVideo() => Load(rootRewardedVideoLoaders, nameof(RequestRewardedVideo));

    /// <summary>The candidates, best first; null before the start has ended.</summary>
    public List<IAdUnit>? SelectInterstitialAdUnit(Dictionary<string, object?>? customAnalyticsParams = null, bool printLogs = false) =>
        Select(interstitialSelector, AdFormat.Interstitial, customAnalyticsParams, printLogs);

    /// <inheritdoc cref="SelectInterstitialAdUnit"/>
    public List<IAdUnit>? SelectRewardedVideoAdUnit(Dictionary<string, object?>? customAnalyticsParams = null, bool printLogs = false) =>
        Select(rewardedVideoSelector, AdFormat.Rewarded, customAnalyticsParams, printLogs);

    internal IAdUnit? GetInterstitialAdUnit(string? mediation, string? adUnitId, string? tag, IAdUnitSettings settings) =>
        Observed(ProviderNamed(mediation, AdFormat.Interstitial, adUnitId)?.GetInterstitialAdUnit(adUnitId, tag, settings));

    internal IAdUnit? GetRewardedAdUnit(string? mediation, string? adUnitId, string? tag, IAdUnitSettings settings) =>
        Observed(ProviderNamed(mediation, AdFormat.Rewarded, adUnitId)?.GetRewardedVideoAdUnit(adUnitId, tag, settings));

    AdProvider? ProviderNamed(string? mediation, AdFormat format, string? adUnitId)
    {
        // Names must match exactly, case included. Of two providers with the same name, the one
        // that starts earlier wins. No match gives null, which Observed passes on.
        var provider = AdProviders.Find(provider => provider.Name == mediation);
        if (provider == null) Log.Warning($"[RORIDU][Ads] Unsupported mediation \"{mediation}\" for {format.Name} ad unit \"{adUnitId}\"");
        return provider;
    }

    IAdUnit? Observed(IAdUnit? unit)
    {
        unit?.OnLoaded += AdUnitLoaded;
        unit?.OnFailedToLoad += AdUnitFailedToLoad;
        return unit;
    }

    void InitAdLoaders()
    {
        interstitialSelector = new InterstitialAdUnitSelector(this);
        InitConfigurableAdLoaders(
            Config?.InterstitialAdSlots,
            AdFormat.Interstitial,
            name => new InterstitialAdSlotLayout(this, name),
            InterstitialAdSlotLoaders,
            rootInterstitialLoaders);

        rewardedVideoSelector = new RewardedVideoAdUnitSelector(this);
        InitConfigurableAdLoaders(
            Config?.RewardedAdSlots,
            AdFormat.Rewarded,
            name => new RewardedAdSlotLayout(this, name),
            RewardedVideoAdSlotLoaders,
            rootRewardedVideoLoaders);

        // The house slot needs no configuration, but a provider of this name that offers a layout.
        // It is a root and stands in both lists, so it is requested, throttled and checked for
        // expiry like the others. Steps added below would be skipped when there is no such layout.
        if (AdProviders.Find(provider => provider.Name == "kestrune")?.InterstitialAdSlot is not { } layout) return;
        var house = new AdSlotLoader(this, HouseSlotName, AdFormat.Interstitial.SlotType, layout);
        rootInterstitialLoaders.Add(house);
        InterstitialAdSlotLoaders.Add(house);
    }

    void InitConfigurableAdLoaders(
        AdSlotsConfig? config, AdFormat format, Func<string, IAdSlotLayout> layoutOf, List<IAdSlotLoader> all, List<IAdSlotLoader> roots)
    {
        if (config == null)
        {
            Log.Info($"[RORIDU][Ads] No adslot layout for {format.Noun}s");
            return;
        }

        Log.Info($"[RORIDU][Ads] Using server controlled {format.Noun} adslot layout");
        // A faulty configuration is still used as far as it goes; the first error alone is logged.
        if (config.Validate().Errors is [var error, ..]) Log.Warning($"[RORIDU][Ads] Incorrect configuration. {error}");
        var slots = config.AdSlots ?? [];
        // All loaders are made before any is linked, so a slot may come before its parent in the
        // configuration. If A has no parent, B names A and C names a missing X, then the full list
        // gets A, B and C, the roots get A, and C is left with a warning.
        var loaders = slots.Keys.ToDictionary(name => name, name => new AdSlotLoader(this, name, format.SlotType, layoutOf(name)));
        foreach (var (name, slot) in slots)
        {
            all.Add(loaders[name]);
            if (slot?.Parent is not { Length: > 0 } parentName) roots.Add(loaders[name]);
            else if (loaders.TryGetValue(parentName, out var parent)) loaders[name].SetParent(parent);
            else Log.Warning($"[RORIDU][Ads] Failed to find parent adslot \"{parentName}\" for adslot \"{name}\"");
        }
    }

    void InitRequestThrottling()
    {
        // Keeps a throttler that a subclass has set. The slots of a format share one, so they are
        // throttled together.
        InterstitialRequestThrottler ??= new RequestThrottler();
        RewardedVideoRequestThrottler ??= new RequestThrottler();
        foreach (var loader in InterstitialAdSlotLoaders) loader.RequestThrottler = InterstitialRequestThrottler;
        foreach (var loader in RewardedVideoAdSlotLoaders) loader.RequestThrottler = RewardedVideoRequestThrottler;
    }

    void Load(List<IAdSlotLoader> loaders, string operation)
    {
        if (Initialized) loaders.ForEach(loader => loader.Load());
        else Log.Warning($"[RORIDU][Ads] {operation} was called before initialization completed");
    }

    List<IAdUnit>? Select(IAdUnitSelector selector, AdFormat format, Dictionary<string, object?>? customAnalyticsParams, bool printLogs)
    {
        if (!Initialized) return null;
        var units = selector.Select(customAnalyticsParams);
        if (!printLogs || Log.Logger.Info is not { } info) return units;

        info.Log($"[RORIDU][Ads] Selecting {format.Name} adunit");
        foreach (var (place, unit) in units.Index())
        {
            var worth = unit.IsLoaded ? $"{unit.RankingRevenueDescription} -> {unit.RankingRevenue}" : "Not Loaded";
            info.Log($"[RORIDU][Ads] {(place == 0 ? '>' : ' ')} \"{unit.AdSlotId}\" - {unit} {worth}");
        }

        return units;
    }

    void CheckIfAdsExpired()
    {
        // The pause handler is attached before the providers are made, so this can run while
        // neither AdProvider nor FakeAdProvider is there.
        if (AdProvider == null) return;
        foreach (var loader in InterstitialAdSlotLoaders.Concat(RewardedVideoAdSlotLoaders))
        {
            // Loop over a copy, since an expiry makes the slot load, which may change its units. One failing provider must not stop the
            // others.
            foreach (var unit in loader.AdSlotLayout.AdUnits.ToArray()) ActionExtensions.SafeInvoke(unit.CheckIfExpired);
        }

        FakeAdProvider.CheckIfAdsExpired();
    }
}
