/*
 * Tests the module pipeline from three sides: the order of its stages, the events that typed
 * senders build, and the event counts that it keeps in a file between runs. The stage test builds
 * a module by hand with AnalyticsBuilder, and the sender test puts SentEvents in its place, which
 * only collects. The tests of milestones and counts play a ReportingGame, because they need a file
 * that is there before a start or outlives a kill.
 */
using Engine;
using KestRune;
using Kestrune.Analytics;
using Xunit;
using static Tests.Sdk.Analytics.ReportingGame;

namespace Tests.Sdk.Analytics;

public sealed class ModuleTests
{
    [Fact]
    public void An_event_passes_stage_after_stage_in_the_order_of_its_categories()
    {
        using var game = HeadlessGame.Start();
        var steps = new List<string>();
        var (global, ads) = (new Stages("global", steps), new Stages("ads", steps));
        // BrokenSink stands before the global sink for Ads, so the global one is reached only if a
        // sink that throws does not stop the next.
        var module = new AnalyticsBuilder(new PlatformAnalyticsProxy())
            .WithGlobalPreprocessors([global]).WithGlobalDecorators([global]).WithGlobalPostprocessors([global])
            .WithAdsPreprocessors([ads]).WithAdsDecorators([ads, new Stages("second of its class", steps)])
            .WithAdsSinks([new BrokenSink()]).WithSinks([global], "Global", "Ads")
            .Build();
        // Sent before Init, this event is not delivered but leaves one logged error, and the last
        // assertion shows that it was not counted either.
        module.SendAdImpressionInterstitial();
        Assert.IsType<NotInitializedException>(Assert.Single(game.Lines).Error);

        module.Init();
        // A second Init changes nothing: the steps below hold a single start.
        module.Init();
        Assert.Throws<AlreadyInitializedException>(() => module.AddSinks([ads], "Ads"));
        module.SendEvent(new AnalyticsEvent { Name = "Ad", Categories = ["Ads", "Global"] });
        // The event names Ads first, so within each stage Ads comes before Global. The global sink
        // serves both categories, so it starts once but sends twice. The second decorator for Ads
        // is of the same class as the first and is left out, while the one for Global runs
        // although it shares that class too.
        Assert.Equal(
            ["global starts", "ads before", "global before", "ads decorates", "global decorates", "global sends", "global sends", "global after"],
            steps);
        Assert.False(module.EventCounter.TryGetEventCount("Ad_Impression_Interstitial", out _));
    }

    [Fact]
    public void A_typed_sender_puts_the_context_apart_from_the_payload()
    {
        var sent = new SentEvents();
        IAnalytics module = sent;
        module.SendStoreProductPurchaseFailureEvent("chips_1", null, "cancelled");
        module.SendGameStartEvent("classic", "fast", "3", "bank", "seed", 2, "score", 100);
        module.SendRevenueThresholdEvent(12.5m);
        module.SendMemoryHighWatermarkEvent("high", 0.5f, "table");
        // Each event takes three lines: name with categories, Data, then Payload. A null argument
        // stays in Data as null. The raw string takes its line ends from this source file, so they
        // must be plain line feeds to match Describe.
        Assert.Equal(
            """
            Store_Product_Purchase_Failure for IAP,Global
            {"argument_type":"product_id","screen_name":"IAP_Store","argument_value":"chips_1","game_type":null}
            {"reason":"cancelled"}
            Game_Start for CoreEvent,Global
            {"game_type":"classic"}
            {"game_subtype":"fast","level_id":"3","level_bank_id":"bank","seed":"seed","difficulty":2,"goal_type":"score","goal_target_value":100}
            CustomClientRevenueThresholdReached for CustomClientRevenueThresholdReached,TimeFramed,Global
            {}
            {"cumulative_revenue":12.5}
            Telemetry_Memory_High_Watermark for Global
            {}
            {"value_string":"high","value_float":0.5,"placement":"table"}
            """,
            string.Join('\n', sent.Events.Select(Describe)));

        static string Describe(AnalyticsEvent e) =>
            $"{e.Name} for {string.Join(',', e.Categories)}\n{JSON.Serialize(e.Data)}\n{JSON.Serialize(e.Payload)}";
    }

    /// <summary>
    /// A dot is the plain event, anything else the ending that a milestone adds to its name. With
    /// the kill after the second event, a milestone at 3, 4 or 5 is reached only if the counts
    /// survive it. A configured list replaces the built-in one: with [3] nothing comes at 1 or 5.
    /// </summary>
    [Theory]
    [InlineData("Ad_Impression", "{}", "_5 5")]
    [InlineData("Ad_Impression_Rewarded", "{}", "· _1 1 · · · · _5 5")]
    [InlineData("Ad_Impression_Rewarded", """{"analytics_milestones":{"Ad_Impression_Rewarded":[3]}}""", "· · · _3 3 · ·")]
    [InlineData("Level", """{"analytics_milestones":{"Level":[4]}}""", "· · · · _4 ·")]
    public void Milestones_are_counted_over_all_runs(string name, string config, string endings)
    {
        var sent = new List<string>();
        using var game = new ReportingGame(Prepare);
        for (var count = 1; count <= 5; count++)
        {
            Log(ModuleFile, name);
            if (count == 2) game.KillAndRestart(Prepare);
        }

        Assert.Equal(endings, string.Join(' ', sent.Select(one => one == name ? "·" : one[name.Length..])));

        // Called before Module.Init at both starts, which is needed because AddSinks throws once
        // the module is initialized.
        void Prepare(ReportingGame _)
        {
            SDK.RemoteConfig.SetLocalOverrides(config);
            var sink = AnalyticsDebuggerSink.Instance;
            sink.SinkUpdated += () => sent.Add(sink.LoggedEvents[^1].Name);
            Module.AddSinks([sink], "Global");
        }
    }

    /// <summary>
    /// The version changes between the first two starts, so counting begins with an update. Ad was
    /// set to 258 and the one logged makes 259, whereas Other was never set and its name does not
    /// get into the file.
    /// </summary>
    [Fact]
    public void Counts_that_begin_with_an_update_know_only_the_names_that_were_set()
    {
        using var game = new ReportingGame();
        game.Run(seconds: 1);
        game.AppVersion = "1.9.0";
        game.KillAndRestart();
        Module.EventCounter.SetEventCount("Ad", 258);
        game.Run(seconds: 1);
        game.KillAndRestart();
        Log(ModuleFile, "Ad");
        Log(ModuleFile, "Other");
        Assert.Equal([1, 0, 1, 0, 0, 0, 2, (byte)'A', (byte)'d', 3, 1, 0, 0], SharedFile.ReadBytes(game.PathOf(EventCounter.FileName)));
    }

    [Theory]
    [InlineData(new byte[] { 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0 })]
    [InlineData(new byte[] { 1, 1, 2, 0, 0, 0, 1, 65, 1, 66, 9, 0, 0, 0 })]
    [InlineData(new byte[] { 1, 1, 255, 255, 255, 127 })]
    public void Damaged_counts_begin_anew(byte[] damaged)
    {
        // Written by the callback, so that the bytes are in place before the module starts and
        // reads them. Nothing of them may show up in the file that logging B leaves behind.
        using var game = new ReportingGame(game => File.WriteAllBytes(game.PathOf(EventCounter.FileName), damaged));
        Log(ModuleFile, "B");
        Assert.Equal([1, 1, 1, 0, 0, 0, 1, (byte)'B', 1, 0, 0, 0], SharedFile.ReadBytes(game.PathOf(EventCounter.FileName)));
    }

    /// <summary>
    /// Plays all four roles and notes each call in a list shared by the instances, which is what
    /// makes the order between them visible. The two overloads of ProcessEvent differ by role: the
    /// one without the module runs before the sinks, the one with it after them.
    /// </summary>
    sealed class Stages(string name, List<string> steps) : IAnalyticsPreprocessor, IAnalyticsDecorator, IAnalyticsSink, IAnalyticsPostprocessor
    {
        public void Initialize() => steps.Add($"{name} starts");

        public void ProcessEvent(AnalyticsEvent analyticsEvent) => steps.Add($"{name} before");

        public void DecorateEvent(AnalyticsEvent analyticsEvent) => steps.Add($"{name} decorates");

        public void SendEvent(AnalyticsEvent analyticsEvent) => steps.Add($"{name} sends");

        public void ProcessEvent(AnalyticsEvent analyticsEvent, IAnalytics analytics) => steps.Add($"{name} after");
    }

    sealed class BrokenSink : IAnalyticsSink
    {
        public void Initialize() => throw new InvalidOperationException();

        public void SendEvent(AnalyticsEvent analyticsEvent) => throw new InvalidOperationException();
    }
}
