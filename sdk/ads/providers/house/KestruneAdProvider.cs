/*
 * Lets house videos be requested and shown like the ads of a network. Init subscribes to the
 * proxy's notices, builds the downloader, the player and both slots, and then starts the
 * downloads. A request chooses among the creatives whose video is already on the device, keeps the
 * choice in its format's field, and raises the loaded or the failed event; the show methods play
 * what that field holds. A configuration update clears choices that have gone, and a new session
 * resets the impression count.
 */
using Kestrune.Logging;

namespace Kestrune.Ads.KestruneAds;

/// <summary>Shows our own videos, as interstitials and as rewarded videos. They earn nothing and never expire.</summary>
public sealed partial class KestruneAdProvider : AdProvider
{
    internal const string Prefix = "[RORIDU][Ads][Kestrune]";

    /// <summary>
    /// The rewarded slot uses this id too, so the id alone does not tell the format.
    /// </summary>
    const string HouseAdUnit = "kestrune_interstitial";

    readonly ILogger logger = Log.Logger;
    readonly CreativeChooser chooser = new();
    /// <summary>
    /// This and the player are null until Init has got past the base's Init, so requests and shows
    /// must come after that.
    /// </summary>
    VideoDownloader videoDownloader = null!;
    VideoPlayer videoPlayer = null!;
    KestruneCreative? selectedInterstitialCreative;
    KestruneCreative? selectedRewardedVideoCreative;
    int interstitialImpressionsThisSession;

    public override string Name => "kestrune";

    public override async Task Init(AdManager adManager)
    {
        await base.Init(adManager);
        proxy.RemoteConfig.Updated += OnRemoteConfigUpdated;
        proxy.SessionStarted += OnSessionStart;
        videoDownloader = new VideoDownloader(adManager, proxy);
        videoPlayer = new VideoPlayer(adManager);
        InterstitialAdSlot = OwnSlot(GetInterstitialAdUnit);
        RewardedVideoAdSlot = OwnSlot(GetRewardedVideoAdUnit);
        logger.Info?.Log($"{Prefix} Initialized KestruneAdProvider");
        Initialized = true;
        // The downloads are not awaited, so Init can complete while they still run. Until a first
        // video is ready, requests fail for want of a creative.
        videoDownloader.StartPreDownloadingVideos();
    }

    /// <summary>The session's limit is checked only here: an ad that was loaded before it was reached is still shown.</summary>
    public override void RequestInterstitial(string adUnitId, float cpmFloor, IAdUnitSettings? settings)
    {
        logger.Info?.Log($"{Prefix} Request interstitial \"{adUnitId}\" cpm: {cpmFloor}");
        // A limit that is missing, zero or negative means no limit. With a limit of 3, the request
        // after the third interstitial shown fails.
        if (videoDownloader.Config?.PerSessionImpressionLimit is > 0 and var limit && interstitialImpressionsThisSession >= limit)
        {
            logger.Info?.Log($"{Prefix} Session impression limit reached: {interstitialImpressionsThisSession} >= {limit}");
            InterstitialAdFailedToLoad?.Invoke(Error(adUnitId, "Session impression limit reached"));
            return;
        }

        // The choice is stored before the notice goes out, so a listener that shows the ad at once
        // finds it. When nothing suits, the null replaces the earlier choice.
        Answer(adUnitId, selectedInterstitialCreative = SelectCreativeByProbability(), InterstitialAdLoaded, InterstitialAdFailedToLoad);
    }

    public override void RequestRewardedVideo(string adUnitId, float cpmFloor, IAdUnitSettings? settings)
    {
        logger.Info?.Log($"{Prefix} Request rewarded video \"{adUnitId}\" cpm: {cpmFloor}");
        // The session's limit does not apply to this format, and its shows are not counted.
        Answer(adUnitId, selectedRewardedVideoCreative = SelectCreativeByProbability(), RewardedAdLoaded, RewardedAdFailedToLoad);
    }

    static ErrorInfo Error(string adUnitId, string message) => new() { AdUnitId = adUnitId, Message = message };

    AdInfo Describe(string adUnitId, KestruneCreative creative) => new() { AdUnitId = adUnitId, CreativeId = creative.Id, NetworkName = Name };

    void Answer(string adUnitId, KestruneCreative? creative, Action<AdInfo>? loaded, Action<ErrorInfo>? failed)
    {
        if (creative != null) loaded?.Invoke(Describe(adUnitId, creative));
        else failed?.Invoke(Error(adUnitId, "No suitable creative available"));
    }

    /// <summary>
    /// Weights are used only when the configuration's flag is true; unset or false means taking
    /// turns, with one counter for both formats.
    /// </summary>
    KestruneCreative? SelectCreativeByProbability() => chooser.Choose(
        [.. videoDownloader.Creatives.Where(creative => videoDownloader.DownloadedVideos.Contains(creative.VideoUrl ?? ""))],
        videoDownloader.Config?.EnableProbability == true);

    /// <summary>Its one unit has no id, and so asks for nothing, while no creative is configured.</summary>
    ProxyAdSlotLayout OwnSlot(Func<string, string, IAdUnitSettings, IAdUnit> createUnit)
    {
        // The id is given as a function, so that it can follow later changes of the configuration
        // without a new unit.
        var unit = createUnit(HouseAdUnit, "default", new AdUnitSettings(() => videoDownloader.IsConfigured ? HouseAdUnit : ""));
        unit.CpmFloorProvider = new CpmFloorProvider(unit);
        return new ProxyAdSlotLayout([unit], null);
    }

    void OnRemoteConfigUpdated()
    {
        logger.Info?.Log($"{Prefix} Remote config updated");
        // With the choice cleared, the next show selects another creative instead of playing one
        // that has left the configuration.
        if (!IsStillConfigured(selectedInterstitialCreative)) selectedInterstitialCreative = null;
        if (!IsStillConfigured(selectedRewardedVideoCreative)) selectedRewardedVideoCreative = null;
        videoDownloader.StartPreDownloadingVideos();
    }

    bool IsStillConfigured(KestruneCreative? selected) => videoDownloader.Creatives.Any(creative => creative.Id == selected?.Id);

    void OnSessionStart()
    {
        interstitialImpressionsThisSession = 0;
        logger.Info?.Log($"{Prefix} Reset session impression counter");
    }
}
