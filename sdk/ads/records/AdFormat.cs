/*
 * Holds two fixed sets of words, one for each full-screen format, so that shared code can take an
 * AdFormat instead of branching on the kind of ad. The members can be set only during
 * initialization, so the two shared instances stay as they are written here. Because each member
 * is required, a new one does not compile until both formats give it a value.
 */
namespace Kestrune.Ads;

/// <summary>The words and event names in which interstitials and rewarded videos differ, so that one piece of code serves both.</summary>
sealed class AdFormat
{
    /// <summary>
    /// Name, Noun and RevenueFormat are the same word here, so code that mixes them up goes wrong
    /// only with Rewarded.
    /// </summary>
    public static readonly AdFormat Interstitial = new()
    {
        Name = "interstitial",
        Noun = "interstitial",
        SlotType = "int",
        RevenueFormat = "interstitial",
        ShowOperation = "ShowInterstitial",
        Request = AnalyticEvents.AdRequestInterstitial,
        RequestSuccess = AnalyticEvents.AdRequestSuccessInterstitial,
        FailedToLoad = AnalyticEvents.AdRequestFailedToLoadInterstitial,
        Expired = AnalyticEvents.AdExpiredInterstitial,
        Call = AnalyticEvents.AdCallInterstitial,
        NotInitialized = AnalyticEvents.AdCallFailNotInitializedInterstitial,
        StillLoading = AnalyticEvents.AdCallFailStillLoadingInterstitial,
        NoAdToShow = AnalyticEvents.AdCallFailNoAdToShowInterstitial,
        Cached = AnalyticEvents.AdCachedInterstitial,
        CallSuccess = AnalyticEvents.AdCallSuccessInterstitial,
        Impression = AnalyticEvents.AdImpressionInterstitial,
    };

    /// <summary>
    /// Here the words do differ: "rewarded" for Name, "rewarded video" for Noun, "rv" for SlotType
    /// and "rewardedVideo" for RevenueFormat.
    /// </summary>
    public static readonly AdFormat Rewarded = new()
    {
        Name = "rewarded",
        Noun = "rewarded video",
        SlotType = "rv",
        RevenueFormat = "rewardedVideo",
        ShowOperation = "ShowRewardedVideo",
        Request = AnalyticEvents.AdRequestRewarded,
        RequestSuccess = AnalyticEvents.AdRequestSuccessRewarded,
        FailedToLoad = AnalyticEvents.AdRequestFailedToLoadRewarded,
        Expired = AnalyticEvents.AdExpiredRewarded,
        Call = AnalyticEvents.AdCallRewarded,
        NotInitialized = AnalyticEvents.AdCallFailNotInitializedRewarded,
        StillLoading = AnalyticEvents.AdCallFailStillLoadingRewarded,
        NoAdToShow = AnalyticEvents.AdCallFailNoAdToShowRewarded,
        Cached = AnalyticEvents.AdCachedRewarded,
        CallSuccess = AnalyticEvents.AdCallSuccessRewarded,
        Impression = AnalyticEvents.AdImpressionRewarded,
    };

    /// <summary>The format's name in analytics and crash reports.</summary>
    public required string Name { get; init; }

    /// <summary>The format's name in the log.</summary>
    public required string Noun { get; init; }

    public required string SlotType { get; init; }

    /// <summary>
    /// Cannot be replaced by Name, which differs from it for rewarded videos.
    /// </summary>
    public required string RevenueFormat { get; init; }

    public required string ShowOperation { get; init; }

    /// <summary>
    /// From here on, the members hold event names from AnalyticEvents; within one instance they
    /// must all belong to the same format.
    /// </summary>
    public required string Request { get; init; }

    public required string RequestSuccess { get; init; }

    public required string FailedToLoad { get; init; }

    public required string Expired { get; init; }

    public required string Call { get; init; }

    public required string NotInitialized { get; init; }

    public required string StillLoading { get; init; }

    public required string NoAdToShow { get; init; }

    public required string Cached { get; init; }

    public required string CallSuccess { get; init; }

    public required string Impression { get; init; }
}
