using Kestrune.Ads;
using Kestrune.Logging;
using Kestrune.Validation;
using Xunit;
using static Tests.Sdk.Ads.AdsStage;

namespace Tests.Sdk.Ads;

public sealed class AdsStartTests
{
    [Theory]
    [InlineData(false, false, 0)]
    [InlineData(true, true, 5)]
    [InlineData(true, false, 20)]
    public void Only_the_first_start_waits_for_the_server_and_not_for_ever(bool first, bool answers, int seconds)
    {
        using var stage = new AdsStage(started: false);
        stage.Proxy.FirstStartup = first;
        var start = stage.Ads.Init();
        Assert.Same(start, stage.Ads.Init());
        stage.Proxy.StayAway(100);
        for (var second = 0; second < seconds; second++)
        {
            Assert.Null(stage.Ads.AdProvider);
            stage.Headless.Run(seconds: 1);
        }

        if (answers) stage.Proxy.Fetched.Complete();
        stage.Headless.Run(seconds: 1);
        Assert.Same(stage.Source, stage.Ads.AdProvider);
    }

    [Fact]
    public void A_provider_that_throws_at_the_start_leaves_a_game_without_ads()
    {
        using var stage = new AdsStage(started: false);
        Assert.Null(stage.Ads.TryGetDelayedInterstitialWrapper("here"));
        stage.Source.Broken = true;
        Assert.Throws<InvalidOperationException>(stage.Start);

        Assert.False(stage.Ads.ShowRewardedVideo("shop").WasShown);
        Assert.Contains("Ad_Call_Fail_NotInitialized_Rewarded", stage.EventNames);
        Assert.Equal("[RORIDU][Ads] ShowRewardedVideo failed. Reason: Not initialized", stage.Headless.Lines[^1].Text);
    }

    [Fact]
    public void The_first_request_waits_as_long_as_the_newest_configuration_says()
    {
        using var stage = new AdsStage("rewarded_video_prefetch_delay: 60");
        stage.Headless.Run(seconds: 10);
        Assert.Equal(["a", "b"], stage.Source.Unanswered);
        stage.Publish("rewarded_video_prefetch_delay: 10");
        stage.Headless.Frame();
        Assert.Equal(["a", "b", "rv"], stage.Source.Unanswered);
    }

    [Fact]
    public void A_banner_comes_when_it_is_wished_for_allowed_and_not_pushed_aside()
    {
        using var stage = new AdsStage("enable_banners: true, banner_position: 'top', banner_cpm_floor: 2", started: false);
        stage.Ads.ShowBanner(BannerPosition.Bottom);
        stage.Start();
        stage.Ads.SuppressBanner();
        stage.Ads.ShowBanner();
        Assert.True(stage.Ads.IsShowingBanner);
        stage.Ads.UnsuppressBanner();
        stage.Source.BannerAdLoaded!(new AdInfo { Revenue = 0.001 });
        stage.Ads.HideBanner();
        stage.Publish("");
        stage.Ads.ShowBanner();

        Assert.Equal(["Top 2", "hidden", "Top 2", "hidden"], stage.Source.BannerCalls);
        Assert.False(stage.Ads.IsShowingBanner);
        Assert.Equal((2f, 1), (stage.Last("Ad_Impression_Banner")["cpm_floor"], stage.Ads.Stats.Day.BannerImpressionCount));
        Assert.Equal([(0.001m, "hand", "banner")], stage.Proxy.Revenues);
    }

    [Fact]
    public void Mistakes_in_the_slots_are_listed_and_the_rest_is_used()
    {
        using var stage = new AdsStage(Slots($"a: {{ adunits: [{Unit("x")}] }}, b: {{ parent: 'gone', adunits: [{Unit("x")}] }}"));
        Assert.Equal(
            [
                "InterstitialAdSlots: Adunit \"x\" is added to two adslots: \"b\" and \"a\"",
                "InterstitialAdSlots: Adslot \"b\" has invalid parent \"gone\"",
            ],
            stage.Ads.Config!.Validate().Errors);
        Assert.Equal(
            [
                "[RORIDU][Ads] Incorrect configuration. Adunit \"x\" is added to two adslots: \"b\" and \"a\"",
                "[RORIDU][Ads] Failed to find parent adslot \"gone\" for adslot \"b\"",
            ],
            stage.Headless.Lines.Select(line => line.Text));
        Assert.Equal(["x", "rv"], stage.Source.Unanswered);
    }

    [Theory]
    [InlineData("interstitial_adslots: { adslots: null }, placements: null")]
    [InlineData("interstitial_adslots: { adslots: { a: null, b: { adunits: null }, c: { adunits: [null, {}, { adunit: {} }] } } }")]
    [InlineData("interstitial_adslots: { adslots: { a: { parent: 'a' }, b: { parent: 'c' }, c: { parent: 'b' } } }")]
    [InlineData("placements: { here: null }, network_ranking_multiplier: {}, max: null, mediation_settings: null")]
    [InlineData("""
        placements: { here: { interstitial: {
            ad_frequency_restrictions: { operator: 'or', rules: [null, { operator: 'or', rules: [null] }] } } } }
        """)]
    public void Holes_in_the_configuration_cost_the_ads_that_they_concern_and_nothing_else(string config)
    {
        using var stage = new AdsStage(config);
        Assert.False(stage.PlayInterstitial());
        stage.PlayRewardedVideo();
        Assert.DoesNotContain(stage.Headless.Lines, line => line.Error != null);
    }

    [Fact]
    public void The_log_shows_the_configuration_without_the_keys_of_the_networks()
    {
        using var stage = new AdsStage();
        LoggerFactory.Default.Settings.LogLevel = Kestrune.Logging.LogLevel.Verbose;
        stage.Publish("""
            amazon: { ios_sdk_key: 'secret', android_sdk_key: 'secret', android_banner_id: 'strip' },
            mediation_settings: { inmobi: { account_id: 'secret' }, moloco: { ios_app_key: 'secret', android_app_key: 'secret' } }
            """);
        Assert.Contains(stage.Headless.Lines, line => line.Text.Contains("\"android_banner_id\": \"strip\""));
        Assert.DoesNotContain(stage.Headless.Lines, line => line.Text.Contains("secret"));
    }
}
