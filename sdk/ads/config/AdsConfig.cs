/*
 * Holds the ad settings that Newtonsoft reads from a server's JSON. A key that is left out keeps
 * the value set here, so the initial values are the defaults of the game. Sections without an
 * initial object stay null, and readers must expect that. Validate passes the whole to one shared
 * validator, which goes down into the slots of both formats.
 */
using Kestrune.Validation;
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>All that a server says about ads.</summary>
public sealed class AdsConfig : IValidatable
{
    public const string Key = "ad_remote_config";

    /// <summary>
    /// One instance serves all configurations, since the validator keeps no state between calls.
    /// </summary>
    static readonly AdsConfigValidator Validator = new();

    [JsonProperty("kestrune_ads")]
    public KestruneAdsConfig? KestruneAds { get; set; }

    /// <summary>Where interstitials may come. Without a map they may come everywhere.</summary>
    [JsonProperty("placements")]
    public Dictionary<string, PlacementConfig?>? Placements { get; set; }

    /// <summary>Seconds before a slot without settings of its own tries again.</summary>
    [JsonProperty("ad_request_refresh_period")]
    public float RefreshPeriod { get; set; } = 20;

    [JsonProperty("ad_request_refresh_period_increment_value")]
    public float RefreshPeriodIncrementValue { get; set; }

    /// <summary>
    /// The upper bound starts equal to RefreshPeriod. A server that sends only an increment, say 5,
    /// still leaves the bound at 20, so the two belong together.
    /// </summary>
    [JsonProperty("ad_request_refresh_period_max_value")]
    public float RefreshPeriodMaxValue { get; set; } = 20;

    /// <summary>
    /// False when a configuration lacks the key, while DefaultBannerController assumes true when
    /// there is no configuration at all.
    /// </summary>
    [JsonProperty("enable_banners")]
    public bool EnableBanners { get; set; }

    [JsonProperty("enable_banners_landscape")]
    public bool EnableBannersLandscape { get; set; }

    /// <summary>
    /// The type has no null for "not given", so once a configuration exists, this value wins over
    /// the position that the game set, even when the server left the key out.
    /// </summary>
    [JsonProperty("banner_position")]
    public BannerPosition BannerPosition { get; set; }

    [JsonProperty("banner_position_landscape")]
    public BannerPosition BannerPositionLandscape { get; set; }

    [JsonProperty("badges_config")]
    public BadgesConfig? BadgesConfig { get; set; }

    [JsonProperty("pause_duration_to_resume_with_ad")]
    public PauseDurationToResumeWithAd? PauseDurationToResumeWithAd { get; set; }

    [JsonProperty("ads_enable_rewarded_instead_interstitial")]
    public bool EnableRewardedInsteadInterstitial { get; set; }

    [JsonProperty("ads_enable_interstitial_instead_rewarded")]
    public bool EnableInterstitialInsteadRewarded { get; set; }

    [JsonProperty("newcomers_cpm_restrictions")]
    public NewcomersCpmRestriction? NewcomersCpmRestriction { get; set; }

    [JsonProperty("banner_cpm_floor")]
    public float BannerCpmFloor { get; set; } = -1;

    [JsonProperty("interstitial_adslots")]
    public AdSlotsConfig? InterstitialAdSlots { get; set; }

    [JsonProperty("rewarded_video_adslots")]
    public AdSlotsConfig? RewardedAdSlots { get; set; }

    [JsonProperty("network_ranking_multiplier")]
    public NetworkRankingMultiplier? NetworkRankingMultiplier { get; set; }

    /// <summary>Mebibytes of used memory above which nothing is requested.</summary>
    [JsonProperty("interstitial_request_throttling")]
    public float InterstitialRequestThrottlingThreshold { get; set; } = -1;

    [JsonProperty("rewarded_video_request_throttling")]
    public float RewardedVideoRequestThrottlingThreshold { get; set; } = -1;

    /// <summary>Seconds between the start of the ads and the first request.</summary>
    [JsonProperty("interstitial_prefetch_delay")]
    public float InterstitialPrefetchDelay { get; set; }

    /// <summary>
    /// Starts at 10 where the delay for interstitials starts at 0, so without settings the first
    /// request for rewarded videos comes later.
    /// </summary>
    [JsonProperty("rewarded_video_prefetch_delay")]
    public float RewardedVideoPrefetchDelay { get; set; } = 10;

    /// <summary>
    /// Starts as an object, so a missing key gives default settings. An explicit null in the JSON
    /// still replaces it under Newtonsoft's defaults, hence the nullable type.
    /// </summary>
    [JsonProperty("max")]
    public MAXSettings? MAXSettings { get; set; } = new();

    [JsonProperty("amazon")]
    public AmazonSettings? AmazonSettings { get; set; }

    [JsonProperty("mediation_settings")]
    public MediationSettings? MediationSettings { get; set; } = new();

    [JsonProperty("publisher_signals")]
    public PublisherSignalsSettings? PublisherSignals { get; set; } = new();

    [JsonProperty("ml_ad_check_config")]
    public MLAdCheckRemoteConfig? MLAdCheckRemoteConfig { get; set; }

    /// <summary>The primary provider. It is read-only, so no server can change it.</summary>
    [JsonProperty("mediation")]
    public string? Mediation { get; }

    /// <summary>
    /// Findings are added to the result, and a format without slots is skipped.
    /// </summary>
    public void Validate(ValidationResult result) => Validator.Validate(this, result);
}
