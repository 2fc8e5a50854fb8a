/*
 * Checks what reaches Firebase from the core pipeline and the module pipeline: which events, in
 * what order, under which names and with what parameters. Each test plays a ReportingGame of its
 * own, logs through one or both pipelines, lets time pass and then reads the static
 * FirebaseAnalytics, where events and settings are recorded. What must hold before the pipelines
 * start, such as the log level, the availability of Firebase or the source of the install, goes
 * into the callback given to ReportingGame, since that is called ahead of their Init.
 */
using KestRune;
using KestRune.Analytics;
using Kestrune.Analytics;
using Kestrune.Logging;
using Platform;
using Xunit;
using static Tests.Sdk.Analytics.ReportingGame;

namespace Tests.Sdk.Analytics;

public sealed class FirebaseTests
{
    const string FromStore = """{"installingPackageName":"com.android.vending"}""";

    /// <summary>
    /// Nothing is cached here: each use walks the events recorded up to that moment.
    /// </summary>
    static IEnumerable<string> Names => FirebaseAnalytics.Events.Select(one => one.Name);

    [Theory]
    [InlineData(CoreFile)]
    [InlineData(ModuleFile)]
    public void Early_events_wait_and_arrive_in_order_as_they_were_cut_to_what_is_taken(string file)
    {
        using var game = new ReportingGame(_ => LoggerFactory.Default.Settings.LogLevel = Kestrune.Logging.LogLevel.Warning);
        var payload = new Dictionary<string, object?> { ["n"] = 1, ["b"] = true, ["f"] = 0.5f, ["m"] = 1m, ["y"] = (byte)1, ["none"] = null };
        Log(file, "a b-c[d]" + new string('e', 37), payload);
        // Emptied before anything is sent, so the waiting event must not depend on the caller's
        // dictionary.
        payload.Clear();
        for (var i = 0; i < 300; i++) Log(file, $"Tap{i}");
        Assert.Contains("Firebase event buffer reached cap of 256", Assert.Single(game.Headless.Lines).Text);
        game.Run(seconds: 1);

        // The first eight characters turn into a_b_c_d_ and 32 of the 37 e's still fit, which
        // makes a name of 40. The decimal, the byte and the null leave no parameter, and the bool
        // arrives as text.
        var first = Assert.Single(FirebaseAnalytics.Events, one => one.Name == "a_b_c_d_" + new string('e', 32));
        Assert.Equal([new("n", 1L), new("b", "True"), new("f", 0.5)], first.Parameters);
        var taps = Names.Where(name => name.StartsWith("Tap", StringComparison.Ordinal)).ToList();
        // The first event takes one of the 256 places, which leaves room for Tap0 to Tap254. In
        // the core pipeline Session_Start and SessionStart_1 take two more, so Tap252 is the last
        // there. What comes after the cap is dropped, not what came first.
        Assert.Equal(Enumerable.Range(0, file == CoreFile ? 253 : 255).Select(i => $"Tap{i}"), taps);
        Assert.Equal((true, SDK.GameServer.ExternalId), (FirebaseAnalytics.CollectionEnabled, FirebaseAnalytics.UserId));
    }

    [Fact]
    public void Both_pipelines_follow_the_servers_allowlist_also_back_to_one_that_is_cached()
    {
        using var game = new ReportingGame();
        foreach (var allowed in new[] { "Name one", "Name two", "Name one" })
        {
            game.Server.Configs.Publish("firebase_config", $$"""{"event_allowlist":["{{allowed}}"]}""");
            SDK.GameServer.ForceReinit();
            game.Run(seconds: 5);
            // Has to be counted before the logging below, because only the events after this point
            // belong to the round.
            var before = Names.Count();
            foreach (var file in new[] { CoreFile, ModuleFile })
            {
                Log(file, "Name one");
                Log(file, "Name two");
            }

            // One of the two names passes in each pipeline, hence two equal events, with the space
            // turned into an underscore.
            Assert.Equal(Enumerable.Repeat(allowed.Replace(' ', '_'), 2), Names.Skip(before));
        }
    }

    [Fact]
    public void An_event_for_Firebase_alone_goes_nowhere_else_and_may_carry_the_memory()
    {
        using var game = new ReportingGame();
        game.Settle();
        // 3 shifted by 30 bits is 3 GiB, which the event reports as 3072 MiB.
        MachineMemory.Total.Value = 3L << 30;
        Module.SendEvent(new AnalyticsEvent { Name = "Private", Categories = ["Global", "FirebaseOnly", "MemoryInfo"] });
        Log(ModuleFile, "Public");
        game.Run(seconds: 16);
        Assert.Equal(["Public"], game.ArrivedNames);
        Assert.Contains(new("memory_total", 3072L), FirebaseAnalytics.Events.Single(one => one.Name == "Private").Parameters);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Unusable_Firebase_is_told_nothing_and_keeps_nobody_waiting(bool checkFails)
    {
        using var game = new ReportingGame(_ => (FirebaseAnalytics.Available.Value, FirebaseAnalytics.CheckFails.Value) = (false, checkFails));
        SDK.SetCrashMetadata("table", "Library");
        Assert.Equal("not_available", game.Headless.ResultOf(FirebaseAnalyticsTracker.GetInstanceId()));
        game.Run(seconds: 1);
        Log(CoreFile, "Tap");
        Log(ModuleFile, "Tap");
        SDKCore.AdRevenueTracker.ProcessAdRevenue("max", "house", "unit", "banner", 1);
        Assert.Empty(Names);
        // Crash metadata does not depend on the state of Firebase analytics, so it is still
        // expected here.
        Assert.Equal("Library", Crashlytics.CustomKeys["table"]);
    }

    [Theory]
    [InlineData(FromStore, "", false, true, InstallSourceDecision.PlayStore)]
    [InlineData("[broken", """{"from":"ad"}""", false, true, InstallSourceDecision.PlayStore)]
    [InlineData("{}", "", true, false, InstallSourceDecision.Unknown)]
    [InlineData("", "", false, false, InstallSourceDecision.NotPlayStore)]
    public void A_build_may_collect_only_from_installs_out_of_the_store(
        string source, string referrer, bool transient, bool collects, InstallSourceDecision stored)
    {
        using var game = new ReportingGame(game => Prepare(game, source));
        for (var frame = 0; frame < 10; frame++)
        {
            Log(CoreFile, $"Tap{frame}");
            game.Headless.Frame();
        }

        Assert.Equal((collects, stored), (FirebaseAnalytics.CollectionEnabled, FirebaseAnalyticsCollectionGate.GetPersistedDecision()));
        // The events are told to Firebase in every row, even where collection stays off, and those
        // logged while the decision was pending keep their order.
        Assert.Equal(["Session_Start", "SessionStart_1", "Tap0", "Tap1", "Tap2", "Tap3"], Names.Where(name => name[0] is 'S' or 'T').Take(6));

        // What was decided once is not asked again.
        game.KillAndRestart(game => Prepare(game, FromStore));
        game.Run(seconds: 1);
        // The second start always names the store. Unknown was no decision, so that row is asked
        // again and now collects, while NotPlayStore stands although the answer would be
        // different.
        Assert.Equal(stored != InstallSourceDecision.NotPlayStore, FirebaseAnalytics.CollectionEnabled);

        void Prepare(ReportingGame game, string installedBy)
        {
            (InstallSource.Text.Value, InstallData.Referrer.Value, InstallData.ReferrerFails.Value) = (installedBy, referrer, transient);
            var config = new FirebaseAnalyticsConfig
            {
                DelayFirebaseUntilInstallSourceConfirmed = true,
                EnableFirebaseForNonPlayStoreUsers = false,
            };
            game.Headless.Game.Resources.Add("FirebaseAnalyticsConfig", config);
        }
    }
}
