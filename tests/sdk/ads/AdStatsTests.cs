/*
 * Checks the counters that AdManager keeps for the run, the session, the day and the lifetime, and
 * the events derived from them. Ads and game events are fed in through the stage, and results are
 * read from the Stats object or from the JSON files it writes. The files matter in their own
 * right, because a new AdManager takes its numbers from them, so names and order of the fields are
 * compared too.
 */
using Kestrune.Ads;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.Sdk.Ads;

public sealed class AdStatsTests
{
    [Fact]
    public void Counts_outlive_a_run_and_end_with_their_session_or_their_day()
    {
        using var stage = new AdsStage();
        stage.Proxy.StartSession();
        stage.Source.Fill("a", revenue: 0.0015);
        stage.Ads.ShowInterstitial("here");
        stage.Headless.Run(seconds: 3);
        stage.Source.Play();
        stage.Proxy.LogGameEvent("Game_Start");

        // Revenues are kept per thousand impressions: 0.0015 for one ad becomes 1.5.
        var day = """
            {"interstitial_impression_count":1,"rewarded_video_impression_count":0,"banner_impression_count":0,"day":61,"session_count":1,
            "game_start_count":1,"interstitial_revenues":[1.5],"rewarded_video_revenues":[],"ml_cpm_ad_request_count":1,
            "ml_cpm_ad_request_success_count":1,"ml_cpm_interstitial_revenues":[1.5],"ml_cpm_rewarded_video_revenues":[]}
            """;
        Assert.Equal(day.ReplaceLineEndings(""), File.ReadAllText(AdStats.DayStatsPath));
        Assert.Matches(
            """^{"interstitial_opp.*"banner_impression_count":0,"session_resume.*"rewarded_video_revenues":\[\],"total_game.*"here","ml_cpm""",
            File.ReadAllText(AdStats.SessionStatsPath));
        // A second manager on the same proxy acts as the next run: session and lifetime come back
        // from disk, while the runtime counts begin at 0.
        var next = new AdManager(stage.Proxy).Stats;
        Assert.Equal((3, "here"), (next.Session.LastInterstitialLength, next.Session.LastInterstitialPlacementId));
        Assert.Equal((1, 0), (next.Lifetime.InterstitialImpressionCount, next.Runtime.InterstitialImpressionCount));
        Assert.Equal([1.5f], next.Lifetime.MLCpm.RequestsCpms);

        var stats = stage.Ads.Stats;
        stage.Proxy.StartSession();
        Assert.Equal((0, 1), (stats.Session.InterstitialImpressionCount, stats.Day.InterstitialImpressionCount));
        // Four hours away are enough to pass into the next day here, so Day goes from 61 to 62 and
        // its counts are emptied.
        stage.Proxy.StayAway(4 * 60 * 60);
        Assert.Equal((62, 0), (stats.Day.Day, stats.Day.InterstitialImpressionCount));
    }

    [Fact]
    public void Games_are_counted_by_their_result_also_on_a_full_disk()
    {
        using var stage = new AdsStage();
        stage.DiskIsFull = true;
        // Lengths arrive as text, whole numbers or fractions. The total of 15 is 12.5 + 2 + 0.5:
        // the draw's 100 and the unreadable "long" add nothing, though both games are counted.
        foreach (var (result, length) in new (string, object)[] { ("win", "12.5"), ("draw", 100), ("lose", 2f), ("win", 0.5), ("win", "long") })
        {
            stage.Proxy.LogGameEvent("Game_End", result, new() { ["game_length"] = length });
        }

        var session = stage.Ads.Stats.Session;
        Assert.Equal((3, 1, 1), (session.GameEndWinCount, session.GameEndLoseCount, session.GameEndOtherCount));
        // The loss resets the winning streak, so only the two wins after it remain, and they in
        // turn reset the losing streak.
        Assert.Equal((2, 0, 15), (session.GameEndWinStreakCount, session.GameEndLoseStreakCount, session.TotalGameLength));
        // Five events meet the full disk but cause one complaint, and counting goes on in memory.
        Assert.Equal(["A record cannot be kept just now: Full"], stage.Headless.Complaints());
    }

    [Fact]
    public void The_history_keeps_the_fifty_newest_answers_that_say_something_about_prices()
    {
        using var stage = new AdsStage();
        for (var load = 1; load <= 50; load++) stage.Source.Fill("a", revenue: load);
        // Of these three answers only the first enters the history; the refusal with code 500 and
        // the fill without a known price leave it alone.
        stage.Source.Refuse("rv", code: -5001);
        stage.Source.Refuse("b", code: 500);
        stage.Source.Fill("b", revenue: -1);

        var history = (JObject)JObject.Parse(File.ReadAllText(AdStats.LifetimeStatsPath))["ml_cpm"]!;
        Assert.Equal(Enumerable.Repeat(50, 7), history.Values().Select(list => list.Count()));
        // Newest entries come first, so index 0 of the seven lists together describes the refusal
        // of rv.
        Assert.Equal("0,-1,,rv,0,1,", string.Join(',', history.PropertyValues().Select(list => list[0])));
        // With 51 entries for 50 places the first load has dropped out, which leaves the second,
        // at 2 * 1000, as the oldest.
        Assert.Equal(2000, (int)history["prev_request_cpm"]![49]!);
    }

    [Theory]
    [InlineData(3, 8, 1)]
    [InlineData(3, 9.5, 0)]
    [InlineData(5, 0, 0)] // there were only four of a known price
    [InlineData(0, 0, 1)]
    public void A_player_counts_as_valuable_once_after_enough_games_and_well_paid_interstitials(int count, double cpm, int times)
    {
        // The stage is started by hand because the thresholds have to be in place before that.
        using var stage = new AdsStage(started: false);
        stage.Proxy.GcProEventConfig = new() { Games = 2, InterstitialCount = count, InterstitialAvgCpm = cpm };
        stage.Start();
        // The video must not make up for the missing fifth interstitial in the row that asks for
        // 5.
        stage.PlayRewardedVideo();
        // Per thousand these are 10, unknown, 6, 11 and 2. The unknown one is skipped, and 10, 6
        // and 11 average 9, which passes 8 but not 9.5; the last three would give only 6.33.
        foreach (var revenue in new[] { 0.010, -1, 0.006, 0.011, 0.002 })
        {
            stage.Source.FillAll();
            stage.Ads.ShowInterstitial("here");
            stage.Source.Play(revenue: revenue);
        }

        stage.Proxy.LogGameEvent("Game_End");
        // Two games are required, so the first end is too early; the third shows that the event is
        // not sent again.
        Assert.DoesNotContain("GC_pro", stage.EventNames);
        stage.Proxy.LogGameEvent("Game_End");
        stage.Proxy.LogGameEvent("Game_End");
        Assert.Equal(times, stage.EventNames.Count(name => name == "GC_pro"));
    }
}
