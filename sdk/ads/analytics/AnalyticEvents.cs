/*
 * Holds the event names as constants, to be passed to AnalyticsHelper.LogEvent, which sends the
 * text unchanged. Many names come in pairs that differ only in the ending "_Interstitial" or
 * "_Rewarded", so a change to one usually concerns its twin. The texts are what the analytics
 * receive: editing one starts a new event there, while renaming a constant changes nothing.
 */
namespace Kestrune.Ads;

/// <summary>The names of all events that the ads report.</summary>
static class AnalyticEvents
{
    public const string AdManagerInitialized = "Ad_Manager_Initialized";
    public const string AdCallInterstitial = "Ad_Call_Interstitial";
    public const string AdCallRewarded = "Ad_Call_Rewarded";
    public const string AdsDisabled = "Ads_Disabled";
    /// <summary>
    /// This text is also the beginning of "Ad_Check_ML", so a search by prefix finds both.
    /// </summary>
    public const string AdCheck = "Ad_Check";
    public const string AdCheckML = "Ad_Check_ML";
    public const string AdCallDecisionInterstitial = "Ad_Call_Decision_Interstitial";
    /// <summary>
    /// Underscores part the sections of a name but not the words of a reason: "NoAdToShow" stays
    /// whole. The text can't be derived from the constant's name by splitting at capitals.
    /// </summary>
    public const string AdCallFailNoAdToShowInterstitial = "Ad_Call_Fail_NoAdToShow_Interstitial";
    public const string AdCallFailNoAdToShowRewarded = "Ad_Call_Fail_NoAdToShow_Rewarded";
    public const string AdCallFailStillLoadingInterstitial = "Ad_Call_Fail_StillLoading_Interstitial";
    public const string AdCallFailStillLoadingRewarded = "Ad_Call_Fail_StillLoading_Rewarded";
    public const string AdCallFailNotInitializedInterstitial = "Ad_Call_Fail_NotInitialized_Interstitial";
    public const string AdCallFailNotInitializedRewarded = "Ad_Call_Fail_NotInitialized_Rewarded";
    public const string AdCachedInterstitial = "Ad_Cached_Interstitial";
    public const string AdCachedRewarded = "Ad_Cached_Rewarded";
    public const string AdCallSuccessInterstitial = "Ad_Call_Success_Interstitial";
    public const string AdCallSuccessRewarded = "Ad_Call_Success_Rewarded";
    public const string AdRequestMLCpmFloorInterstitial = "Ad_Request_ML_CPM_Floor_Interstitial";
    public const string AdRequestMLCpmFloorRewarded = "Ad_Request_ML_CPM_Floor_Rewarded";
    public const string AdRequestInterstitial = "Ad_Request_Interstitial";
    public const string AdRequestRewarded = "Ad_Request_Rewarded";
    public const string AdRequestSuccessInterstitial = "Ad_Request_Success_Interstitial";
    public const string AdRequestSuccessRewarded = "Ad_Request_Success_Rewarded";
    /// <summary>
    /// A failed load belongs to the "Ad_Request" names, while a failed display, further down,
    /// stands directly under "Ad_".
    /// </summary>
    public const string AdRequestFailedToLoadInterstitial = "Ad_Request_FailedToLoad_Interstitial";
    public const string AdRequestFailedToLoadRewarded = "Ad_Request_FailedToLoad_Rewarded";
    /// <summary>
    /// The name doesn't tell the kind of ad; only a payload can, as with the "ad_type" that
    /// SetAdUnitAnalyticsPayload writes.
    /// </summary>
    public const string AdRequestThrottled = "Ad_Request_Throttled";
    public const string AdFailedToDisplayInterstitial = "Ad_FailedToDisplay_Interstitial";
    public const string AdFailedToDisplayRewarded = "Ad_FailedToDisplay_Rewarded";
    public const string AdClickInterstitial = "Ad_Click_Interstitial";
    public const string AdClickBanner = "Ad_Click_Banner";
    public const string AdClickRewarded = "Ad_Click_Rewarded";
    public const string AdImpressionInterstitial = "Ad_Impression_Interstitial";
    public const string AdImpressionBanner = "Ad_Impression_Banner";
    public const string AdImpressionRewarded = "Ad_Impression_Rewarded";
    /// <summary>
    /// Has no ending for a kind of ad, and is the prefix of the three names above it.
    /// </summary>
    public const string AdImpression = "Ad_Impression";
    public const string AdCloseInterstitial = "Ad_Close_Interstitial";
    public const string AdCloseRewarded = "Ad_Close_Rewarded";
    public const string AdExpiredInterstitial = "Ad_Expired_Interstitial";
    public const string AdExpiredRewarded = "Ad_Expired_Rewarded";
    public const string AdBlockerClick = "Ad_Blocker_Click";
}
