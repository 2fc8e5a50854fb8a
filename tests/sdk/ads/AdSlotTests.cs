using System.Diagnostics;
using Kestrune.Ads;
using Platform;
using Xunit;
using static Tests.Sdk.Ads.AdsStage;

namespace Tests.Sdk.Ads;

public sealed class AdSlotTests
{
    [Fact]
    public void Units_are_asked_in_turn_after_growing_waits_until_their_limit_and_again_in_a_new_session()
    {
        using var stage = new AdsStage(Slots($$"""
            a: {
              refresh_settings: { period: 5, period_increment_value: 10, period_max_value: 20 },
              adunits: [{{Unit("high", "request_count_limit: 2")}}, {{Unit("")}}, {{Unit("low")}}]
            }
            """));
        stage.Source.Fill("rv");
        Assert.Equal(("high low", 5), FailOnePass(stage));
        Assert.Equal(("high low", 15), FailOnePass(stage));
        Assert.Equal(("low", 20), FailOnePass(stage));
        var cycle = stage.Last("Ad_Request_Interstitial")["request_slot_id"];
        Assert.Equal(cycle, stage.Proxy.Events.First(sent => sent.Name == "Ad_Request_Interstitial").Payload!["request_slot_id"]);

        stage.Proxy.StartSession();
        stage.PlayInterstitial();
        Assert.Equal(("high low", 5), FailOnePass(stage));
        Assert.NotEqual(cycle, stage.Last("Ad_Request_Interstitial")["request_slot_id"]);
    }

    [Theory]
    [InlineData("{ type: 'fixed', value: 5 }, { type: 'multiplier', value: 2 }, { type: 'fixed', value: 1 }", 0.003, "6 5 1 6")]
    [InlineData("{ type: 'fixed', value: 1 }, { type: 'other', value: 9 }, null, { type: 'fixed', value: 2 }", 0.003, "2 1 2 1")]
    [InlineData("", 0.003, "3 3 3 3")]
    [InlineData("", -1, "-1 -1 -1 -1")] // the parent's network does not say what its ad earns
    public void A_child_walks_down_its_waterfall_from_the_price_of_its_parents_ad(string lines, double parentRevenue, string floors)
    {
        var child = Unit("child", $"cpm_floor: {{ waterfall: {{ lines: [{lines}] }} }}");
        using var stage = new AdsStage(Slots($"a: {{ adunits: [{Unit("a")}] }}, b: {{ parent: 'a', adunits: [{child}] }}"));
        Assert.Equal(["a", "rv"], stage.Source.Unanswered);
        stage.Source.Fill("rv");
        stage.Source.Fill("a", parentRevenue);
        for (var pass = 0; pass < 3; pass++) FailOnePass(stage);
        Assert.Equal(floors, string.Join(' ', stage.Source.Requests.Where(asked => asked.Id == "child").Select(asked => asked.Floor)));
    }

    [Fact]
    public void Slots_that_share_an_id_keep_their_wait_when_it_fails()
    {
        using var stage = new AdsStage(Slots($"a: {{ adunits: [{Unit("same")}] }}, b: {{ adunits: [{Unit("same")}] }}"));
        stage.Source.Refuse("same");
        stage.Source.Refuse("same");
        Assert.DoesNotContain("same", stage.Source.Unanswered);
    }

    [Fact]
    public void Units_that_fail_at_once_are_all_asked_and_do_not_pile_up_on_the_stack()
    {
        using var stage = new AdsStage(Slots($"a: {{ adunits: [{Unit("a")}, {Unit("b")}, {Unit("c")}, {Unit("d")}] }}"));
        List<int> depths = [];
        foreach (var unit in stage.Ads.InterstitialAdSlotLoaders[0].AdSlotLayout.AdUnits.Skip(1))
        {
            unit.OnFailedToLoad += (_, _) => depths.Add(new StackTrace().FrameCount);
        }

        stage.Source.Broken = true;
        stage.Source.Refuse("a");
        Assert.Equal(3, depths.Count);
        Assert.InRange(depths.Max() - depths.Min(), 0, 5); // the compiler may inline a few calls meanwhile
    }

    [Fact]
    public void A_new_configuration_keeps_the_units_that_it_still_names_and_each_gets_its_own_entry()
    {
        using var stage = new AdsStage(Slots($"a: {{ adunits: [{Unit("a")}] }}"));
        var units = stage.Ads.InterstitialAdSlotLoaders[0].AdSlotLayout.AdUnits;
        var first = units[0];
        stage.Publish(Slots("a: { adunits: [{ adunit: { mediation: 'hand', android_adunit_id: 'a', retry_enabled: false } }] }"));
        stage.PlayInterstitial();
        Assert.Same(first, Assert.Single(units));
        Assert.Equal((false, true), (first.Settings.Get("retry_enabled", true), first.Settings.Get("other", true)));

        stage.Publish(Slots($"a: {{ adunits: [{{ adunit: {{ mediation: 'Hand', android_adunit_id: 'foreign' }} }}, {Unit("new")}] }}"));
        stage.PlayInterstitial();
        Assert.Equal(["new"], stage.Source.Unanswered);
        stage.Source.Fill("a");
        Assert.False(first.IsLoaded);
    }

    [Fact]
    public void A_unit_that_is_dropped_during_its_show_still_tells_how_the_show_ended()
    {
        using var stage = new AdsStage();
        stage.Source.FillAll();
        var show = stage.Ads.ShowInterstitial("here");
        stage.Publish(Slots($"a: {{ adunits: [{Unit("new")}] }}"));
        stage.Ads.RequestInterstitial();
        stage.Source.FailToDisplay();
        Assert.False(stage.Headless.ResultOf(show.Task));
    }

    [Fact]
    public void An_ad_that_was_loaded_during_a_show_outlives_the_end_of_that_show()
    {
        using var stage = new AdsStage();
        stage.Source.FillAll();
        stage.Ads.ShowRewardedVideo("shop");
        stage.Ads.RequestRewardedVideo();
        stage.Source.Fill("rv", revenue: 0.5);
        stage.Source.Play();
        Assert.Equal(0.5, stage.Ads.SelectRewardedVideoAdUnit()![0].RankingRevenue);
    }

    [Fact]
    public void A_request_that_throws_counts_as_failed_and_is_made_again()
    {
        using var stage = new AdsStage("rewarded_video_prefetch_delay: 30");
        stage.Source.Broken = true;
        stage.Ads.RequestRewardedVideo();
        Assert.Equal("Broken source", stage.Last("Ad_Request_FailedToLoad_Rewarded")["error"]);
        stage.Source.Broken = false;
        stage.Headless.Run(seconds: 20);
        Assert.Contains("rv", stage.Source.Unanswered);
    }

    [Theory]
    [InlineData(800, false)]
    [InlineData(801, true)]
    public void Nothing_is_requested_while_the_game_uses_more_memory_than_allowed(long mebibytes, bool throttled)
    {
        using var stage = new AdsStage("rewarded_video_request_throttling: 800", started: false);
        MachineMemory.UsedByGame.Value = (mebibytes << 20) + 1000;
        stage.Start();
        Assert.Equal(throttled ? ["a", "b"] : ["a", "b", "rv"], stage.Source.Unanswered);
        Assert.Equal(throttled, stage.EventNames.Contains("Ad_Request_Throttled"));
    }

    [Theory]
    [InlineData("", 0.002, 0.003, "b a", null)]
    [InlineData("", 0.003, 0.003, "a b", null)]
    [InlineData("", null, 0.0, "b a", null)]
    [InlineData("network_ranking_multiplier: { interstitial: { net_b: 0.5 } }", 0.002, 0.003, "a b", null)]
    [InlineData("ads_enable_rewarded_instead_interstitial: true", 0.002, 0.005, "b rv a", null)]
    [InlineData("ads_enable_rewarded_instead_interstitial: true", 0.002, 0.003, "rv b a", "cpm")]
    [InlineData("ads_enable_rewarded_instead_interstitial: true", null, null, "rv a b", "no_fill")]
    public void Loaded_units_come_first_and_among_them_the_one_that_earns_most(string config, double? a, double? b, string order, string? swap)
    {
        using var stage = new AdsStage(config);
        stage.Source.Fill("rv", revenue: 0.004);
        if (a != null) stage.Source.Fill("a", a.Value);
        if (b != null) stage.Source.Fill("b", b.Value);
        Dictionary<string, object?> payload = [];
        var units = stage.Ads.SelectInterstitialAdUnit(payload)!;
        Assert.Equal((order, swap), (string.Join(' ', units.Select(unit => unit.AdUnitId)), payload.GetValueOrDefault("swap_reason")));
    }

    /// <summary>Who was asked, and the seconds until the next pass began.</summary>
    static (string Asked, double Wait) FailOnePass(AdsStage stage)
    {
        List<string> asked = [];
        while (stage.Source.Unanswered is [var id])
        {
            asked.Add(id);
            stage.Source.Refuse(id);
        }

        var seconds = 0;
        for (; stage.Source.Unanswered.Count == 0 && seconds < 100; seconds++) stage.Headless.Run(seconds: 1);
        return (string.Join(' ', asked), seconds);
    }
}
