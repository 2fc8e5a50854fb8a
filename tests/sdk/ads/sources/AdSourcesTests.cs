/*
 * Runs the real ad flow against simulated networks and checks what players and reports get from
 * each source. A test sets how a source behaves through its Answer in AdMarket, starts the stage
 * with a configuration, shows ads and plays input steps on them. It then compares the result of
 * the show with the events, revenues and errors that the stage collected. Conduct that concerns
 * the start or the first load has to be set before stage.Start.
 */
using Kestrune.Ads;
using Platform;
using Xunit;
using static Tests.Sdk.Ads.SourcesStage;

namespace Tests.Sdk.Ads;

/// <summary>What holds for the mediation and for every network alike.</summary>
public sealed class AdSourcesTests : IDisposable
{
    /// <summary>
    /// Holds the Answer objects themselves, so setting a Value changes how that source acts from
    /// then on. The keys are also the rows of the tests that run for each source.
    /// </summary>
    static readonly Dictionary<string, Answer<AdConduct>> Conducts = new()
    {
        ["max"] = AdMarket.Max,
        ["google"] = AdMarket.Google,
        ["meta"] = AdMarket.Meta,
        ["liftoff"] = AdMarket.Liftoff,
        ["inmobi"] = AdMarket.InMobi,
        ["moloco"] = AdMarket.Moloco,
    };

    /// <summary>
    /// xUnit makes a new instance of the class for each case, so no case sees the events or slots
    /// of another.
    /// </summary>
    readonly SourcesStage stage = new();

    public static TheoryData<string> Sources => [.. Conducts.Keys];

    public void Dispose() => stage.Dispose();

    [Theory]
    [MemberData(nameof(Sources))]
    public void A_source_loads_shows_fails_and_expires(string source)
    {
        stage.Start(Interstitials(Unit(source, "int")) + RewardedVideos(Unit(source, "rv")));
        var shown = stage.ShowInterstitial();
        stage.Play("tap AdNext");
        Assert.True(stage.Headless.ResultOf(shown.Task));
        Assert.Single(stage.Sent("Ad_Click_Interstitial"));
        // Single also fails when a source reports the revenue of one ad twice.
        Assert.Equal((source, "interstitial"), stage.Proxy.Revenues.Select(paid => (paid.Mediation, paid.Format)).Single());

        Assert.True(WatchRewarded("tap AdContinue"));
        Assert.False(WatchRewarded("tap AdClose"));
        Assert.False(WatchRewarded("wait 0.5", "key Escape"));

        // The show still begins, but must end with false; a task that never ended would hang the
        // caller.
        Conducts[source].Value = AdConduct.FailsToShow;
        Assert.False(WatchRewarded());
        Assert.False(stage.Headless.ResultOf(stage.ShowInterstitial().Task));
        // Gives both slots time to load again while the source still has ads, since the next lines
        // need two loaded ads and then cut off the supply.
        stage.Run(2);

        (Conducts[source].Value, AdMarket.Lifetime.Value) = (AdConduct.NoFill, 60);
        // 30 of a lifetime of 60 have passed, so both ads must survive this return; the second
        // absence takes them to the limit.
        stage.Proxy.StayAway(30);
        Assert.True(stage.Interstitial.IsLoaded && stage.Rewarded.IsLoaded);
        stage.Proxy.StayAway(30);
        stage.Run(2);
        // NoFill matters here: with new ads to be had, the slots would fill again and the expiry
        // could not be seen in IsLoaded.
        Assert.False(stage.Interstitial.IsLoaded || stage.Rewarded.IsLoaded);
        string[] once = ["Ad_Expired_Interstitial", "Ad_Expired_Rewarded", "Ad_Request_FailedToLoad_Interstitial",
            "Ad_Request_FailedToLoad_Rewarded"];
        // Exactly one of each: an expiry must not be reported twice, nor may a refused request be
        // repeated within these two seconds.
        Assert.All(once, name => Assert.Single(stage.Sent(name)));
        Assert.Empty(stage.Errors);
    }

    [Theory]
    [InlineData("max")]
    [InlineData("google")]
    public void Two_ads_in_a_row_from_one_source_both_end(string source)
    {
        stage.Start(Interstitials(Unit(source, "a"), Unit(source, "b"))
            + "placements: { pair: { interstitial_probability: 1, interstitial_back_to_back_frequency: 0 } }");
        // One call and one task cover both ads, so the task may end only after the second has
        // closed.
        var shown = stage.Ads.ShowInterstitial("pair");
        Assert.True(stage.Headless.ResultOf(shown.Task));
        Assert.Equal(["a", "b"], stage.Sent("Ad_Close_Interstitial").Select(closed => closed["adunit"]));
        Assert.False(stage.Ads.IsShowingAd);
    }

    [Theory]
    [InlineData("max", AdConduct.Silent)]
    [InlineData("max", AdConduct.NeverStarts)]
    [InlineData("max", AdConduct.Throws)]
    [InlineData("google", AdConduct.Silent)]
    [InlineData("google", AdConduct.NeverStarts)]
    [InlineData("google", AdConduct.Throws)]
    [InlineData("meta", AdConduct.Silent)]
    [InlineData("meta", AdConduct.NeverStarts)]
    [InlineData("meta", AdConduct.NoToken)]
    public void A_source_that_gives_no_answer_holds_up_neither_other_slots_nor_its_own(string source, AdConduct conduct)
    {
        Conducts[source].Value = conduct;
        // Each argument is a slot. "behind" shares a slot with "stuck" and has to wait for it,
        // while "beside" has its own and must be loaded right after the start.
        stage.Start(Interstitials($"{Unit(source, "stuck")}, {Unit("inmobi", "behind")}", Unit("moloco", "beside")));
        Assert.Contains("beside", Loaded());
        // Frames of a second let the 90 seconds pass in few steps; that is the time allowed for
        // giving up on "stuck" and moving on to "behind".
        stage.Headless.FrameTime = TimeSpan.FromSeconds(1);
        stage.Run(90);
        Assert.Contains("behind", Loaded());
    }

    [Fact]
    public void A_mediation_that_starts_late_still_gets_its_requests()
    {
        (AdMarket.Delay.Value, stage.Headless.FrameTime) = (25, TimeSpan.FromSeconds(1));
        stage.Start(RewardedVideos(Unit("max", "rv")));
        stage.Run(90);
        Assert.True(stage.Rewarded.IsLoaded);
    }

    [Theory]
    [InlineData("max")]
    [InlineData("google")]
    public void A_listener_that_throws_does_not_keep_the_caller_waiting(string source)
    {
        stage.Start(Interstitials(Unit(source, "int")));
        var provider = stage.Ads.AdProviders.Single(provider => provider.Name == source);
        // Added after the start, so it runs behind the listeners that the ads have already
        // attached. Its exception must reach the log once and still leave the show with a result
        // of true.
        provider.InterstitialAdHidden += _ => throw new InvalidOperationException("Clumsy");
        Assert.True(stage.Headless.ResultOf(stage.ShowInterstitial().Task));
        Assert.Equal(["Clumsy"], stage.Errors);
    }

    [Fact]
    public void The_dummy_does_only_what_it_is_told()
    {
        // Has to be set before the start, when the provider is chosen.
        stage.Headless.Game.Settings.SetText(DefaultAdProviderFactory.AdProviderNameOverridePrefsKey, "dummy");
        stage.Start(Interstitials(Unit("dummy", "int")) + RewardedVideos(Unit("dummy", "rv")));
        var dummy = DummyAdProvider.Instance!;
        Assert.True(stage.Interstitial.IsLoading);

        dummy.DebugLoadInterstitial();
        // Prepares the next show and does not end a running one, as does the click below.
        dummy.DebugFailedToDisplayInterstitial();
        Assert.False(stage.Headless.ResultOf(stage.ShowInterstitial().Task));
        // The failed show has used up the ad, so another must be loaded first.
        dummy.DebugLoadInterstitial();
        dummy.DebugInvokeInterstitialAdClickedDuringShow();
        Assert.True(stage.Headless.ResultOf(stage.ShowInterstitial().Task));
        Assert.Equal("dummy_network", stage.Sent("Ad_Click_Interstitial").Single()["network"]);

        dummy.DebugExpireAdUnit("rv");
        // Coming back from the background is what makes the ads look for expired units.
        stage.Proxy.StayAway(1);
        dummy.DebugLoadRewardedVideo();
        // A second return with a fresh ad shows that the forced expiry was used up by the first.
        stage.Proxy.StayAway(1);
        Assert.Single(stage.Sent("Ad_Expired_Rewarded"));
    }

    /// <summary>
    /// Lists the units that have loaded at any time so far, including ads since shown or expired.
    /// </summary>
    IEnumerable<object?> Loaded() => stage.Sent("Ad_Request_Success_Interstitial").Select(loaded => loaded["adunit"]);

    /// <summary>
    /// Needs a loaded video. WasShown says only that the show began, so it is true even where the
    /// result is false. The second at the end lets the slot load the video for the next call.
    /// </summary>
    bool WatchRewarded(params string[] steps)
    {
        var shown = stage.Ads.ShowRewardedVideo("shop");
        Assert.True(shown.WasShown);
        stage.Play(steps);
        var rewarded = stage.Headless.ResultOf(shown.Task);
        stage.Run(1);
        return rewarded;
    }
}
