/*
 * Drives the debugging aids of the ads through a headless game: fake ads, the debug screen and the
 * overlay that opens it. Each test gets its own stage, made with the debug arguments and switched
 * to debug mode before anything starts. A test then starts or publishes a config, plays scripted
 * taps, keys and waits, and checks the scene, the selected ad units and the analytics that were
 * sent. The stage is shared by the members of one test and has to be disposed after it.
 */
using Engine;
using Kestrune.Ads;
using Xunit;
using static Tests.Sdk.Ads.SourcesStage;

namespace Tests.Sdk.Ads;

/// <summary>Fake ads, the debug screen and its overlay.</summary>
public sealed class AdsDebuggingTests : IDisposable
{
    /// <summary>
    /// The google id is long enough to show how the screen shortens it:
    /// "ca-app-pub-123456789/987654321" becomes "ca-..1234..54321".
    /// </summary>
    static readonly string Config = Interstitials(Unit("google", "ca-app-pub-123456789/987654321")) + RewardedVideos(Unit("max", "rv"));

    readonly SourcesStage stage = new("--fakeads", "1", "--adoverlay", "--adoverlay_position", "centerright");

    /// <summary>
    /// The arguments alone are not enough: with debug mode off, the first test finds neither
    /// overlay taps nor fake ads working. xUnit builds a new instance for each case, so this runs
    /// before each Start.
    /// </summary>
    public AdsDebuggingTests() => stage.Proxy.DebugMode = true;

    RunningGame Game => stage.Headless.Game;

    bool IsOpen => Game.Scenes.FindFirst<DebugScreen>().Exists();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Players_get_neither_fake_ads_nor_the_screen()
    {
        stage.Proxy.DebugMode = false;
        stage.Start(Config);
        stage.Play("tap AdsOverlay");
        Assert.False(IsOpen);
        Assert.Equal("google", stage.ShowInterstitial().AdInfo!.NetworkName);
    }

    [Theory]
    [InlineData("FakeAdClose", true)]
    [InlineData("FakeAdNoReward", false)]
    public void A_fake_video_comes_first_ends_as_the_tester_says_and_is_there_again(string button, bool rewarded)
    {
        stage.Start(Config);
        var show = stage.Ads.ShowRewardedVideo("shop");
        // The click on the ad itself comes before the button, because the button ends the ad and
        // lets the task finish.
        stage.Play("expect Title Fake RewardedVideo", "expect Text Placement: shop", "tap FakeAd", $"tap {button}");
        Assert.Equal(rewarded, stage.Headless.ResultOf(show.Task));
        Assert.Single(stage.Sent("Ad_Click_Rewarded"));
        Assert.Equal(0.0, stage.Last("Ad_Request_Success_Rewarded")["time"]);
        // Showing again without running the clock proves that a fresh fake ad is ready as soon as
        // the former one has ended.
        Assert.Equal("fake_rewarded_creative", stage.Ads.ShowRewardedVideo("shop").AdInfo!.CreativeId);
    }

    [Fact]
    public void A_fake_ad_expires_at_the_next_check_and_the_other_format_stands_in_until_it_is_back()
    {
        stage.Start(Config + "ads_enable_rewarded_instead_interstitial: true");
        stage.Play("tap AdsOverlay", "tap FakeInterstitial");
        Assert.Equal("fake_interstitial_adunit", stage.Ads.SelectInterstitialAdUnit()![0].AdUnitId);

        // After the absence the fake interstitial is gone, so the rewarded unit is chosen and the
        // reason "no_fill" is written into the dictionary. 1.2 seconds later the interstitial is
        // back and takes its place again.
        stage.Proxy.StayAway(1);
        var analytics = new Dictionary<string, object?>();
        Assert.Equal(
            ("fake_rewarded_adunit", "no_fill"), (stage.Ads.SelectInterstitialAdUnit(analytics)![0].AdUnitId, analytics["swap_reason"]));
        stage.Run(1.2);
        Assert.Equal("fake_interstitial_adunit", stage.Ads.SelectInterstitialAdUnit()![0].AdUnitId);
    }

    [Fact]
    public void The_screen_waits_for_the_ads_and_shows_the_unit_that_was_pressed_after_the_delay()
    {
        // Publishes without starting, so that the screen opens before the ads are initialised and
        // the tap on InitAds has to do it.
        stage.Publish(Config);
        stage.Ads.ShowDebugScreen();
        stage.Play("tap InitAds", "tap DelayedShow", "tap InterstitialUnit2", "wait 1.5");
        Assert.Equal(
            "Mediation: google\nAdUnit: ca-..1234..54321\nNetwork: google", Game.Scenes.Find("InterstitialUnit2")!.GetBelow<Label>()[0].Text);
        // At 1.5 seconds the label already names the unit, but the delayed ad is not up yet. The
        // further 3 seconds cover the rest of the delay and the ad itself, whose closing is
        // checked below.
        Assert.False(stage.Ads.IsShowingAd);
        stage.Play("wait 3", "tap CopyIdfa", "expect Info Copied to clipboard");
        Assert.Equal(("debug_always_show", "google"),
            (stage.Last("Ad_Close_Interstitial")["placement"], stage.Last("Ad_Close_Interstitial")["network"]));
        Assert.Equal(AdvertisingId, Game.Device.Clipboard.Text);
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void Choices_are_kept_for_the_next_time()
    {
        // Has to come before the screen opens, since its list is filled from the declared
        // placements. Index 1 then picks "topup".
        Placements.Declare([], [new("topup")]);
        stage.Start(Config);
        stage.Play("tap AdsOverlay", "tap BypassRules", "tap TestMode", "tap FakeAds", "tap MediationLogs");
        Game.Scenes.Find("RewardedPlacement")!.Get<DropDown>()!.Value = 1;
        // The first Escape closes only the mediation debugger and leaves the screen open; the
        // second one, below, closes the screen. The screen is then opened anew to see what was
        // kept.
        stage.Play("tap MediationDebugger", "wait 0.5", "key Escape", "wait 0.5");
        Assert.True(IsOpen);
        stage.Play("key Escape", "tap AdsOverlay", "wait 0.1", "expect RewardedPlacement topup");

        var screen = Game.Scenes.All<DebugScreen>().Single();
        Assert.True(screen.FreqRulesToggle.IsOn && NativeAdProvider.TestMode && stage.Ads.DebugLogsEnabled);
        // Fake ads began switched on by the argument, so one tap turns them off. The "or" inside
        // Assert.False demands that both the toggle is off and the load button is disabled.
        Assert.False(screen.FakeAdsEnabledToggle.IsOn || screen.LoadFakeAdInterstitialButton.Interactable);
    }

    [Fact]
    public void Dragging_the_overlay_moves_it_and_opens_nothing()
    {
        stage.Start(Config);
        var before = Game.Canvases.VisibleMiddle(Game.Scenes.Find("AdsOverlay")!)!.Value;
        stage.Play("drag AdsOverlay -300 100");
        var moved = Game.Canvases.VisibleMiddle(Game.Scenes.Find("AdsOverlay")!)!.Value - before;
        // The positions are rounded because the way back from the canvas to the screen may leave
        // small fractions.
        Assert.Equal((-300, 100, false), (MathF.Round(moved.X), MathF.Round(moved.Y), IsOpen));
    }
}
