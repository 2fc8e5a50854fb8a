/*
 * Checks what the mediation asks of its SDKs, which are replaced by versions that write down each
 * call as text. A test starts a config, or calls the provider directly for banners, and compares
 * the recorded calls, often with their order, and the analytics. The stage resets nothing by
 * itself within a test, so calls add up from the start on.
 */
using System.Globalization;
using Kestrune.Ads;
using Platform;
using Xunit;
using static Tests.Sdk.Ads.SourcesStage;

namespace Tests.Sdk.Ads;

public sealed class MediationTests : IDisposable
{
    /// <summary>
    /// Ends in a comma so that it can be put before other settings.
    /// </summary>
    const string PreBids = "amazon: { android_sdk_key: 'key', android_interstitial_id: 'full', android_leaderboard_id: 'wide' },";

    readonly SourcesStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Requests_carry_their_floor_with_a_point_and_their_wish_for_retries()
    {
        // German writes 12,5 for this number, so a floor formatted with the player's culture would
        // show up in the expected calls. It has to be set before the start, when the requests are
        // made.
        CultureInfo.CurrentCulture = new("de-DE");
        stage.Start(Interstitials(Unit("max", "int", floor: 12.5f)) + RewardedVideos(Unit("max", "rv")));
        // The rewarded unit has no floor and therefore no call for one. The two formats also
        // differ in their wish: retries stay on for the interstitial and are switched off for the
        // video.
        Assert.Equal(
            [
                "SetInterstitialExtraParameter(int, gY4As, 12.5)",
                "SetInterstitialExtraParameter(int, disable_auto_retries, false)",
                "SetRewardedAdExtraParameter(rv, disable_auto_retries, true)",
            ],
            Calls("ExtraParameter"));
        Assert.Equal("code: 204", stage.Last("Ad_Request_FailedToLoad_Interstitial")["error"]);
        Assert.True(stage.Rewarded.IsLoaded);
    }

    [Fact]
    public void A_selective_start_names_only_the_units_of_the_mediation()
    {
        // The google unit "g" is left out of the list. The value 'maybe' is no boolean and does
        // not count as false, so only "b" is named in the parameter for sequential loading.
        stage.Start("max: { selective_init: true },"
            + Interstitials(Unit("max", "a", custom: "sequential_loading_enabled: 'maybe'"), Unit("google", "g"))
            + RewardedVideos(Unit("max", "b", custom: "sequential_loading_enabled: false")));
        // Compares the first three calls in order: the parameter and the muting have to be set
        // before InitializeSdk.
        Assert.Equal(
            ["SetExtraParameter(disable_b2b_ad_unit_ids, b)", "SetMuted(True)", "InitializeSdk(a, b)"], MaxSdk.Instance.Calls.Take(3));
    }

    [Theory]
    [InlineData(true, "amazon_ad_response")]
    [InlineData(false, "amazon_ad_error")]
    public void Only_the_first_interstitial_gets_a_pre_bid(bool bids, string key)
    {
        // Set before the start, because the first interstitial is requested during it. With or
        // without a bid exactly one result is handed on, either the response or the error, and
        // unit "b" gets none.
        AmazonAds.Bids.Value = bids;
        stage.Start(PreBids + Interstitials(Unit("max", "a"), Unit("max", "b")));
        Assert.Equal([$"SetInterstitialLocalExtraParameter(a, {key})"], Calls("Local"));
        Assert.False(AmazonAds.Instance.IsTesting);
    }

    [Fact]
    public void A_banner_is_made_again_only_for_another_place_or_floor()
    {
        stage.Start(PreBids + "max: { android_banner_id: 'strip' }");
        var max = stage.Ads.AdProvider!;
        max.ShowBanner(BannerPosition.Top, 1);
        // 1.00005 counts as the same floor as 1, so no new banner is made. The changes to the
        // bottom and to floor 2 each make one, which gives three with the first.
        max.ShowBanner(BannerPosition.Top, 1.00005f);
        max.ShowBanner(BannerPosition.Bottom, 1);
        max.ShowBanner(BannerPosition.Bottom, 2);
        stage.Play("tap AdBanner", "wait 31");
        Assert.Equal(["CreateBanner(strip, TopCenter)", "CreateBanner(strip, BottomCenter)", "CreateBanner(strip, BottomCenter)"],
            Calls("CreateBanner"));
        Assert.Equal(3, Calls("BannerLocal").Count());
        // If the last request is not one for a banner, the default value (0, null) is compared and
        // the test fails.
        Assert.Equal((728, "wide"), AmazonAds.Instance.LastRequest is APSBannerAdRequest request ? (request.Width, request.SlotId) : default);
        Assert.Equal((2, 1), (stage.Sent("Ad_Impression_Banner").Count, stage.Sent("Ad_Click_Banner").Count));

        max.HideBanner();
        // The clock runs as long as before, but a hidden banner adds no impression.
        stage.Run(31);
        Assert.Equal(2, stage.Sent("Ad_Impression_Banner").Count);
        Assert.False(stage.Headless.Game.Scenes.Find("AdBanner")!.ActiveInTree);
    }

    static IEnumerable<string> Calls(string part) => MaxSdk.Instance.Calls.Where(call => call.Contains(part, StringComparison.Ordinal));
}
