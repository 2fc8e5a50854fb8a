/*
 * Plays interstitials and rewarded videos against a scripted ad source and checks what the caller,
 * the analytics and the screen cover get to see. Each test builds an AdsStage, fills its units,
 * starts a show and then lets the source play it, fail or throw. The task of a show stays open
 * until the source has ended it, so steps placed between the show and Play happen while the ad is
 * on screen. However a show ends, its task must complete and the cover must go.
 */
using Xunit;

namespace Tests.Sdk.Ads;

public sealed class AdShowTests
{
    /// <summary>
    /// A frequency of 0 asks for no single ads in between, so the very first show is already a
    /// pair.
    /// </summary>
    const string AlwaysPairs = "placements: { here: { interstitial_probability: 1, interstitial_back_to_back_frequency: 0 } }";

    [Fact]
    public void An_interstitial_is_announced_reported_paid_and_replaced()
    {
        using var stage = new AdsStage("placements: { here: { interstitial_probability: 1 } }");
        stage.Source.Fill("a", revenue: 0.002);
        stage.Source.Fill("b", revenue: 0.003);
        stage.Proxy.Events.Clear();
        // An exception in an observer must not stop the show that it is told about.
        stage.Ads.InterstitialWillBeShown += _ => throw new InvalidOperationException("A careless observer");

        var show = stage.Ads.ShowInterstitial("here");
        // Of the two loaded units b earns more and is chosen; it is on screen before
        // ShowInterstitial returns.
        Assert.Equal(("b", true, true, false), (stage.Source.OnScreen, stage.Ads.IsShowingAd, stage.Cover.Active, show.Task.IsCompleted));
        stage.Headless.Run(seconds: 4);
        stage.Source.Play(revenue: 0.003);

        Assert.Equal((true, false, false), (stage.Headless.ResultOf(show.Task), stage.Ads.IsShowingAd, stage.Cover.Active));
        Assert.Equal(
            [
                "Ad_Check", "Ad_Call_Decision_Interstitial", "Ad_Call_Interstitial", "Ad_Cached_Interstitial", "Ad_Call_Success_Interstitial",
                "Ad_Impression_Interstitial", "Ad_Impression", "Ad_Click_Interstitial",
                "Ad_Request_Interstitial", "Ad_Close_Interstitial",
            ],
            stage.EventNames);
        // The four seconds run above appear as 4000 milliseconds, and the opportunity id ties the
        // close to the check that began the show.
        var close = stage.Last("Ad_Close_Interstitial");
        Assert.Equal(
            ["here", "hand", "b", "net_b", 0.003m, 2, 4000.0, stage.Last("Ad_Check")["ad_opportunity_id"]],
            new[] { "placement", "mediation", "ad_slot_id", "network", "revenue", "funnel_id", "time", "ad_opportunity_id" }
                .Select(key => close[key]));
        Assert.Empty(stage.Last("Ad_Impression"));
        Assert.Equal([(0.003m, "hand", "interstitial")], stage.Proxy.Revenues);
        Assert.Equal("film_b", stage.Proxy.CrashMetadata["successful_creative_id"]);
    }

    [Theory]
    [InlineData("elsewhere", "", "Placement is not enabled", 0)]
    [InlineData("never", "", "ShouldShowForPlacement returned false", 1)]
    [InlineData("here", "video", "Already showing an ad", 1)]
    [InlineData("here", "expiry", "No ad to show", 1)] // although the second candidate is fine
    public void A_refusal_says_why(string placement, string trouble, string reason, int opportunities)
    {
        // "elsewhere" is not configured and does not even count as an opportunity; "never" is
        // configured but has no probability, so it counts and is refused.
        using var stage = new AdsStage("placements: { here: { interstitial_probability: 1 }, never: {} }");
        stage.Source.FillAll();
        if (trouble == "video") stage.Ads.ShowRewardedVideo("shop");
        if (trouble == "expiry") stage.Source.Stale.Add("a");
        var show = stage.Ads.ShowInterstitial(placement);
        // A refused show still has a task, which ends with false, so a caller may await it without
        // looking at WasShown first.
        Assert.Equal((false, false), (show.WasShown, stage.Headless.ResultOf(show.Task)));
        Assert.Equal($"[RORIDU][Ads] ShowInterstitial failed. Reason: {reason}", stage.Headless.Lines[^1].Text);
        Assert.Equal(opportunities, stage.Ads.Stats.Session.InterstitialOpportunityCount);
    }

    [Fact]
    public void A_pair_comes_after_so_many_single_ads_and_counts_as_one_show()
    {
        using var stage = new AdsStage("placements: { here: { interstitial_probability: 1, interstitial_back_to_back_frequency: 2 } }");
        List<int> lengths = [];
        stage.Ads.AdWasShown += shown => lengths.Add(shown.Ads.Count);
        for (var show = 0; show < 6; show++) stage.PlayInterstitial();
        // With a frequency of 2, two single shows lead to a pair and the count starts again; the
        // pair raises AdWasShown once, with two ads.
        Assert.Equal([1, 1, 2, 1, 1, 2], lengths);
    }

    [Theory]
    [InlineData("expires")]
    [InlineData("throws")]
    [InlineData("fails")]
    public void A_pair_whose_second_ad_goes_wrong_ends_with_the_result_of_the_first(string second)
    {
        using var stage = new AdsStage(AlwaysPairs);
        stage.Source.FillAll();
        var show = stage.Ads.ShowInterstitial("here");
        // The first ad is on screen by now, so b expires only after the pair was chosen. Broken is
        // likewise set before Play, because the end of the first ad starts the second.
        if (second == "expires") stage.Source.Stale.Add("b");
        stage.Source.Broken = second == "throws";
        stage.Source.Play();
        if (second == "fails") stage.Source.FailToDisplay();
        Assert.Equal((true, false, false), (stage.Headless.ResultOf(show.Task), stage.Ads.IsShowingAd, stage.Cover.Active));
        // Only the first ad was closed properly; the second adds no close, and the caller still
        // gets true.
        Assert.Equal(1, stage.Ads.Stats.Session.InterstitialCloseCount);
    }

    [Fact]
    public void A_show_that_throws_uncovers_the_game_and_its_slot_loads_again()
    {
        using var stage = new AdsStage();
        stage.Source.FillAll();
        stage.Source.Broken = true;
        var show = stage.Ads.ShowRewardedVideo("shop");
        Assert.Equal((false, false, false), (stage.Headless.ResultOf(show.Task), stage.Ads.IsShowingAd, stage.Cover.Active));
        stage.Source.Broken = false;
        // The retry comes after a wait, hence the 20 seconds. The interstitial units are still
        // filled, so rv is the only one asked for.
        stage.Headless.Run(seconds: 20);
        Assert.Equal(["rv"], stage.Source.Unanswered);
    }

    [Fact]
    public void A_unit_that_serves_both_formats_reports_each_show_once_and_as_what_it_was()
    {
        // Without interstitial slots the rewarded unit has to serve both formats. Handlers left
        // over from an earlier show would add a revenue or give it the wrong format.
        using var stage = new AdsStage("interstitial_adslots: null, ads_enable_rewarded_instead_interstitial: true");
        stage.PlayInterstitial();
        stage.PlayRewardedVideo();
        stage.PlayInterstitial();
        Assert.Equal(["interstitial", "rewardedVideo", "interstitial"], stage.Proxy.Revenues.Select(paid => paid.Format));
    }

    [Fact]
    public void A_delayed_ad_is_judged_when_it_is_asked_for_and_not_again()
    {
        using var stage = new AdsStage("placements: { here: { interstitial_probability: 1 } }");
        Assert.Null(stage.Ads.TryGetDelayedRewardedWrapper("shop"));
        Assert.Null(stage.Ads.TryGetDelayedInterstitialWrapper("here"));
        // The interstitial was counted although nothing was loaded, so asking for a wrapper is
        // what counts, not showing it.
        Assert.Equal(1, stage.Ads.AdsConfigManager.NewcomersIntertstitialCount);

        stage.Source.FillAll();
        var delayed = stage.Ads.TryGetDelayedInterstitialWrapper("here", stage.Ads.SelectInterstitialAdUnit()![1])!;
        // The veto comes after the wrapper was handed out: a new request is refused, but the old
        // wrapper still shows the unit b that was picked for it.
        stage.Ads.RegisterCustomInterstitialRestriction("veto", _ => false);
        Assert.Null(stage.Ads.TryGetDelayedInterstitialWrapper("here"));
        Assert.Equal("b", delayed.Show().AdInfo!.AdUnitId);
    }

    [Fact]
    public void Whatever_the_sources_do_there_is_one_ad_at_a_time_and_one_answer_for_each_caller() => AdsTurmoil.Play(steps: 3_000);
}
