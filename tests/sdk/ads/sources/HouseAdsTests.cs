/*
 * Plays the house ads, videos of the game's own config, from download to closing. The constructor
 * publishes three short films on the stage's server and catches the pages that a tap would open.
 * Start puts short prefetch delays before the config, so that the videos are downloaded before the
 * first ad is requested. The tests then show an ad, play taps and keys, and wait for the task of
 * the show, which is true when the ad ended properly and false when it failed.
 */
using Backend;
using Engine;
using Engine.Tests;
using KestRune;
using Xunit;
using static Tests.Sdk.Ads.SourcesStage;

namespace Tests.Sdk.Ads;

public sealed class HouseAdsTests : IDisposable
{
    /// <summary>
    /// The two seconds matter: the tests of the close button choose delays that lie before and
    /// after the end of the film.
    /// </summary>
    static readonly byte[] Film = MoviePlayerTests.Film(seconds: 2);

    readonly SourcesStage stage = new();
    readonly List<Uri> opened = [];

    public HouseAdsTests()
    {
        // Nothing is published for "missing" or other names, so a creative with such a name cannot
        // be downloaded.
        foreach (var name in "abc") stage.Server.AdFiles.Publish($"/{name}.avi", Film);
        // Collects the addresses instead of opening them, so that a test can count them.
        stage.Headless.Game.Device.OpenWith = opened.Add;
    }

    /// <summary>
    /// The button exists from the start of the ad and is merely inactive, so this tells "not yet"
    /// from "now". Without an ad on screen Find gives nothing and the call throws.
    /// </summary>
    bool CanClose => stage.Headless.Game.Scenes.Find("AdClose")!.Active;

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// "missing" is passed over in each case. The limit of 2 counts the impressions of the session
    /// together and not per creative, since "a b" ends before c had its turn.
    /// </summary>
    [Theory]
    [InlineData("", "a b c a")]
    [InlineData("enable_probability: true", "c c c c")]
    [InlineData("per_session_impression_limit: 2", "a b")]
    public void Creatives_come_in_turn_or_by_weight_up_to_the_limit_of_a_session(string settings, string expected)
    {
        Start(House(settings, Creative("a"), Creative("missing"), Creative("b"), Creative("c", "probability: 5")));
        var shown = new List<string?>();
        // Ends after four ads or at the first show that is refused, which is how the limit becomes
        // visible as a shorter list.
        while (shown.Count < 4 && stage.ShowInterstitial() is { WasShown: true } show)
        {
            shown.Add(show.AdInfo!.CreativeId);
            stage.Play("tap AdClose");
            Assert.True(stage.Headless.ResultOf(show.Task));
        }

        Assert.Equal(expected, string.Join(' ', shown));
        // A new session lifts the limit; 21 seconds give the loader time to try again.
        stage.Proxy.StartSession();
        stage.Run(21);
        Assert.True(stage.Ads.HasCachedInterstitial);
    }

    /// <summary>
    /// With a delay of 1 the button comes between 1 and 1.6 seconds, well before the film ends.
    /// With a delay of 60 it comes between 2 and 2.6 seconds, at the end of the two-second film.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(60, 2)]
    public void The_close_button_comes_after_the_delay_or_at_the_end_and_earns_the_reward(int delay, int seconds)
    {
        Start(House("", Creative("a", $"close_button_delay_time: {delay}")) + RewardedVideos(Unit("kestrune", "rv")));
        var show = stage.Ads.ShowRewardedVideo("shop");
        Assert.Equal("a", show.AdInfo!.CreativeId);
        // This Escape comes too early and must be ignored; the same key closes the ad once the
        // button is there.
        stage.Play($"wait {seconds}", "key Escape");
        Assert.False(CanClose);
        stage.Run(0.6);
        Assert.True(CanClose);
        stage.Play("key Escape");
        Assert.True(stage.Headless.ResultOf(show.Task));
    }

    [Fact]
    public void A_video_that_stands_still_can_be_closed()
    {
        Start(House("", Creative("a", "close_button_delay_time: 60")));
        // With the clock at a standstill neither the delay of 60 seconds nor the end of the film
        // is ever reached, so the button has to come by another way, or the player would be stuck.
        stage.Headless.Game.Clock.Scale = 0;
        var show = stage.ShowInterstitial();
        stage.Play("tap AdClose");
        Assert.True(stage.Headless.ResultOf(show.Task));
    }

    [Fact]
    public void A_cut_video_earns_nothing_and_gives_the_banner_back()
    {
        // Replaces both films by copies without their last 100 bytes: they download without
        // trouble but cannot be played to the end.
        foreach (var name in "ab") stage.Server.AdFiles.Publish($"/{name}.avi", Film[..^100]);
        // The wish for a banner is given before the start and is fulfilled once the ads run.
        stage.Ads.ShowBanner();
        Start(House("", Creative("a"), Creative("b")) + RewardedVideos(Unit("kestrune", "rv"))
            + "enable_banners: true, max: { android_banner_id: 'strip' }");
        var banner = stage.Headless.Game.Scenes.Find("AdBanner")!;
        var show = stage.Ads.ShowRewardedVideo("shop");
        Assert.False(banner.ActiveInTree);
        Assert.False(stage.Headless.ResultOf(show.Task));
        Assert.True(banner.ActiveInTree);
        Assert.Null(stage.Headless.Game.Scenes.Find("KestruneAdsCanvas"));
        // Either creative may come first, so the test only asks that the next ad is the other one
        // and not the one that just failed.
        Assert.Equal(show.AdInfo!.CreativeId == "a" ? "b" : "a", stage.Rewarded.AdInfo.CreativeId);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void A_damaged_video_is_fetched_once_more_and_then_offered_no_longer(int damaged, bool offered)
    {
        // The first answers are cut films, and requests after them get the whole one. With 1
        // damaged answer the second download plays; with 2 the creative is given up. The count of
        // 2 requests in both cases shows that there is no third attempt.
        stage.Server.Disturb("/a.avi", [.. Enumerable.Repeat(Trouble.Answer(new(200, Film[..^100])), damaged)]);
        Start(House("", Creative("a")));
        for (var i = 0; i < damaged; i++)
        {
            Assert.False(stage.Headless.ResultOf(stage.ShowInterstitial().Task));
            stage.Run(21);
        }

        var show = stage.ShowInterstitial();
        Assert.Equal((offered, 2), (show.WasShown, stage.Requests.Count));
        if (!offered) return;
        stage.Play("tap AdClose");
        Assert.True(stage.Headless.ResultOf(show.Task));
    }

    /// <summary>
    /// The click is reported in each case, also when the address is refused and nothing opens.
    /// </summary>
    [Theory]
    [InlineData("https://kestrune.example/more", 1)]
    [InlineData("file:///etc/passwd", 0)]
    [InlineData("/bin/sh", 0)]
    [InlineData("mailto:somebody@kestrune.example", 0)]
    public void A_tap_opens_only_pages_of_the_web(string address, int pages)
    {
        Start(House("", Creative("a", $"redirect_url: '{address}'")));
        stage.ShowInterstitial();
        stage.Play("wait 0.5", "tap Video");
        Assert.Equal(pages, opened.Count);
        Assert.Single(stage.Sent("Ad_Click_Interstitial"));
    }

    [Fact]
    public void A_creative_that_leaves_takes_its_download_along_and_no_file_of_the_player()
    {
        var own = Path.Combine(stage.Headless.Game.Files.DataFolder, "own.avi");
        File.WriteAllBytes(own, Film);
        // Names the player's file once as a path and once as a file address. Neither may be
        // offered, so "a" is the ad that loads.
        var config = House(
            "", $"{{ id: 'own', video_url: '{own.Replace('\\', '/')}' }}", $"{{ id: 'url', video_url: '{new Uri(own)}' }}", Creative("a"));
        Start(config);
        Assert.Equal("a", stage.Interstitial.AdInfo.CreativeId);

        // An empty config removes the creatives. The download of "a" has to go with them, while
        // the player's own file, which was named in the same config, has to stay.
        stage.Publish("");
        Assert.True(File.Exists(own));
        Assert.Empty(Directory.GetFiles(FileDownloader.Instance.DownloadPath));
        Assert.False(stage.Headless.ResultOf(stage.ShowInterstitial().Task));

        // The creative can come back later: its film is fetched anew, and the folder again holds
        // that one file.
        stage.Publish(config);
        stage.Run(1);
        Assert.Single(Directory.GetFiles(FileDownloader.Instance.DownloadPath));
    }

    [Fact]
    public void A_listener_that_throws_at_the_start_leaves_no_video_behind()
    {
        Start(House("", Creative("a")));
        // Throws in the middle of showing, when the canvas already exists. The show has to end as
        // failed and take the canvas down, or it would cover the game.
        stage.Ads.AdProviders[^1].InterstitialAdShown += _ => throw new InvalidOperationException("Clumsy");
        Assert.False(stage.Headless.ResultOf(stage.ShowInterstitial().Task));
        Assert.Null(stage.Headless.Game.Scenes.Find("KestruneAdsCanvas"));
    }

    /// <summary>
    /// With no further settings a comma is left before the closing brace, which the reader of the
    /// config accepts. The same goes for House below, whose text ends in a comma so that more
    /// settings can follow.
    /// </summary>
    static string Creative(string id, string more = "") => $"{{ id: '{id}', video_url: '{Host}/{id}.avi', {more} }}";

    static string House(string settings, params string[] creatives) =>
        $"kestrune_ads: {{ interstitials: {{ creatives: [{string.Join(',', creatives)}], {settings} }} }},";

    /// <summary>The first requests wait until the videos are there.</summary>
    void Start(string config) => stage.Start("interstitial_prefetch_delay: 1, rewarded_video_prefetch_delay: 1, " + config);
}
