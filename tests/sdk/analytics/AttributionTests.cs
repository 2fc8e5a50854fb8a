using KestRune;
using KestRune.Analytics;
using Platform;
using Tests.App;
using Xunit;
using static Tests.Sdk.Analytics.ReportingGame;

namespace Tests.Sdk.Analytics;

public sealed class AttributionTests
{
    [Fact]
    public void The_server_hears_of_a_new_attribution_by_one_more_init_call()
    {
        var told = new List<string?>();
        using var game = new ReportingGame(game => game.Server.Received += request =>
        {
            // Matches /install_init as well as /init. A call without the network's name is kept as
            // null, so a superfluous one fails the comparison too.
            if (request.Path.EndsWith("init", StringComparison.Ordinal)) told.Add(request.Text.Contains("Posters") ? "Posters" : null);
        });
        game.Run(seconds: 5);
        told.Clear();
        // The second round repeats the same attribution, which must cause no further call.
        for (var time = 0; time < 2; time++)
        {
            Adjust.Attribute(new AdjustAttribution { Network = "Posters", Campaign = null });
            game.Run(seconds: 5);
        }

        Assert.Equal(["Posters"], told);
        Assert.Equal("Posters", (string?)SDK.Adjust.RawAttributionData!["Network"]);
        Assert.Equal((SDK.GameServer.ExternalId, PushToken.Token.Value), (Adjust.GlobalCallbackParameters["external_id"], Adjust.PushToken));
    }

    [Fact]
    public void Only_events_with_a_token_reach_Adjust_with_their_context_and_without_their_payload()
    {
        using var game = new ReportingGame();
        game.Server.Configs.Publish("adjust_config", """{"android_token_remap":{"Screen_Shown":"seen"}}""");
        game.Run(seconds: 5);
        Core.LogEvent("Tap");
        Core.LogScreenShown("Lobby", payload: new() { ["secret"] = 1 });
        Module.SendScreenShownEvent("button", "Shop");
        // Tap has no entry in the remap and stays out. The values behind each token would show the
        // secret 1 if the payload were passed on.
        Assert.Equal(["seen Lobby", "seen Shop"], AdjustEvents());
    }

    [Fact]
    public void A_purchase_is_reported_unless_it_is_a_test()
    {
        using var game = new ReportingGame();
        foreach (var (id, sandbox) in new[] { ("T0", true), ("T1", false) })
        {
            SDKCore.RevenueTracker.TrackIapRevenue(new() { Revenue = 4.99m, CurrencyCode = "EUR", TransactionId = id, Sandbox = sandbox });
        }

        var purchase = Assert.Single(Adjust.Events);
        Assert.Equal(("purchase", (4.99, "EUR"), "T1"), (purchase.Token, purchase.Revenue, purchase.DeduplicationId));
    }

    /// <summary>
    /// The running sum is cut, not rounded, to 0.00001: 0.000004 and 0.000008 give 0.00000, then
    /// 0.000012 gives 0.00001, with -1 and NaN left out. In the second case 0.1 covers steps of
    /// 0.05, 0.02 and 0.02, together 0.09; a call reports one at most, so the calls with zero
    /// revenue bring out the rest.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0.000004, 0.000004, -1, double.NaN, 0.000004 }, "adrevenue 0.00000, adrevenue 0.00000, adrevenue 0.00001")]
    [InlineData(
        new[] { 0.1, 0, 0, 0 },
        "adrevenue 0.10000, revenuestep 0.05000, adrevenue 0.00000, revenuestep 0.02000, "
        + "adrevenue 0.00000, revenuestep 0.02000, adrevenue 0.00000")]
    public void Ad_revenue_is_reported_in_whole_steps_and_crosses_one_threshold_at_a_time(double[] revenues, string events)
    {
        using var game = new ReportingGame();
        foreach (var revenue in revenues)
        {
            Earn(revenue);

            // Too late for a player who has crossed one already.
            SDK.RemoteConfig.SetLocalOverrides("""{"ccrtcumulative_thresholds":[5]}""");
        }

        Assert.Equal(events, string.Join(", ", AdjustEvents()));
        // NaN >= 0 is false, so the filter drops it along with -1, while zero stays. These amounts
        // are the ones earned, without the cut.
        Assert.Equal(revenues.Where(revenue => revenue >= 0), Adjust.AdRevenues.Select(ad => ad.Revenue!.Value.Amount));
        Assert.All(Adjust.AdRevenues, ad => Assert.Equal(("applovin_max_sdk", "interstitial"), (ad.Source, ad.AdRevenuePlacement)));
    }

    [Fact]
    public void Thresholds_that_no_sum_can_reach_cost_no_report()
    {
        using var game = new ReportingGame();
        // The fetched list holds nothing but 1e28, yet the step of 0.05 is still expected, and
        // neither huge number may stop the report of the 50.
        SDK.RemoteConfig.NewValuesFetched(new() { ["ccrtcumulative_thresholds"] = new[] { 1e28 }, ["appsflyer_client_ad_revenue_threshold"] = 1e30 });
        Earn(50);
        Assert.Equal(["adrevenue 50.00000", "revenuestep 0.05000"], AdjustEvents());
        Assert.Single(Adjust.AdRevenues);
    }

    [Theory]
    [InlineData(0.04999, false)]
    [InlineData(0.05, true)]
    public void The_games_own_threshold_is_reached_by_exactly_as_much(double revenue, bool reached)
    {
        using var game = new ReportingGame();
        SDK.RemoteConfig.SetLocalOverrides("""{"appsflyer_client_ad_revenue_threshold":0.05}""");
        var log = new EventLog();
        Earn(revenue);
        Assert.Equal(reached ? 1 : 0, log.Of("CustomClientRevenueThresholdReached").Count());
    }

    [Theory]
    [InlineData(23, true)]
    [InlineData(25, false)]
    public void After_the_first_day_only_Firebase_hears_of_thresholds(int hours, bool inTime)
    {
        using var game = new ReportingGame();
        game.Run(seconds: 1);
        game.GoAway(hours * 3600);
        var log = new EventLog();
        Earn(50);
        Earn(1);

        Assert.Equal(inTime ? ["CustomClientRevenueThresholdReached cumulative_revenue=50"] : [], log.Lines);
        // In time, two Earn calls give two adrevenue and two revenuestep events. At 25 hours
        // Adjust gets none, while Firebase gets its steps and impressions in both cases.
        Assert.Equal(inTime ? 4 : 0, Adjust.Events.Count);
        Assert.Equal([0.05, 0.02], FirebaseAnalytics.Events.Where(one => one.Name == "ccrtcumulative").Select(one => one.Parameters[^1].Value));
        Assert.Equal(2, FirebaseAnalytics.Events.Count(one => one.Name == "ad_impression"));
    }

    [Theory]
    [InlineData(8, false, true)]
    [InlineData(10, false, false)]
    [InlineData(8, true, false)]
    public void A_player_who_plays_enough_and_earns_enough_is_reported_once(int cpm, bool adsCount, bool reported)
    {
        var appsFlyer = new List<string>();
        using var game = new ReportingGame(_ =>
        {
            SDK.RemoteConfig.SetLocalOverrides(
                $$"""{"appsflyer_gc_pro_events":[{"games":2,"interstitial_count":3,"interstitial_avg_cpm":{{cpm}}}]}""");
            SDKCore.AppsFlyer = new ListeningManager(appsFlyer) { DisablePlatformGcProEvent = adsCount };
            Core.SetTrackers([new AppsFlyerAnalyticsTracker()]);
        });
        // The first three valid impressions count: (0.010 + 0.006 + 0.011) / 3 * 1000 is a cpm of
        // 9, which passes 8 and misses 10. The -1 is skipped; counting the 0.5 as well would lift
        // the average to about 132 and pass 10.
        foreach (var revenue in new[] { 0.010, 0.006, -1, 0.011, 0.5 }) Earn(revenue);
        Core.LogGameEnd(GameEndReason.Win, null);
        Assert.Empty(appsFlyer);
        // The configuration asks for two games, so the second end triggers the report and the
        // third must not repeat it.
        Core.LogGameEnd(GameEndReason.Win, null);
        Core.LogGameEnd(GameEndReason.Win, null);
        Assert.Equal(reported ? ["GC_pro"] : [], appsFlyer);
    }

    /// <summary>
    /// Names are cleaned before the look-up, so "  It's Won_" becomes Its_Won and is found as
    /// its_won. In the first case the allowlist alone counts, and its capitalised Tap matches
    /// nothing; in the second, the entry behind the space is expected not to match, which leaves
    /// Tap.
    /// </summary>
    [Theory]
    [InlineData("""{"appsflyer_event_allowlist":["its_won","Tap"],"appsflyer_event_whitelist":"tap"}""", "Its_Won")]
    [InlineData("""{"appsflyer_event_whitelist":"tap, its_won"}""", "Tap")]
    public void AppsFlyer_hears_the_cleaned_names_that_are_listed_in_lower_case(string config, string name)
    {
        var appsFlyer = new List<string>();
        using var game = new ReportingGame(_ =>
        {
            SDK.RemoteConfig.SetLocalOverrides(config);
            SDKCore.AppsFlyer = new ListeningManager(appsFlyer);
        });
        Log(ModuleFile, "  It's Won_");
        Log(ModuleFile, "Tap");
        Assert.Equal([name], appsFlyer);
    }

    static void Earn(double revenue) => SDKCore.AdRevenueTracker.ProcessAdRevenue("max", "house", "unit", "interstitial", revenue);

    /// <summary>
    /// Joins each token with the values of its callback parameters, so an additional parameter
    /// changes the text. Revenue and deduplication id are not part of it.
    /// </summary>
    static IEnumerable<string> AdjustEvents() =>
        Adjust.Events.Select(one => $"{one.Token} {string.Join(' ', one.CallbackParameters.Select(parameter => parameter.Value))}");

    sealed class ListeningManager(List<string> heard) : AppsFlyerManager
    {
        public override void SendEvent(string name, Dictionary<string, string> payload) => heard.Add(name);
    }
}
