/*
 * Checks the telemetry module as a whole: whom it measures, when it reports load times, how it
 * keeps traces and how a tester's overrides take effect. Tests set the pretended machine first and
 * then call Measure or Configure, because the module is created there. Afterwards they call the
 * module directly and look at the reports, the finished traces or the journal lines. The last test
 * uses a complete game with its own server in place of the bare MeasuredGame.
 */
using Engine;
using Kestrune.Telemetry;
using Platform;
using Tests.Screens;
using Xunit;

namespace Tests.Sdk.Telemetry;

public sealed class TelemetryTests
{
    /// <summary>
    /// In the last row low_end_devices_enabled lets in a machine that API level 32 and three cores
    /// would each shut out according to the rows above.
    /// </summary>
    [Theory]
    [InlineData("", 34, 8, true)]
    [InlineData("enabled: false", 34, 8, false)]
    [InlineData("activation_rate: 0", 34, 8, false)]
    [InlineData("", 32, 8, false)]      // version 12 of the system
    [InlineData("", 33, 8, true)]
    [InlineData("", 34, 3, false)]      // the low window is one point, the processor the second
    [InlineData("low_end_devices_enabled: true", 32, 3, true)]
    public void The_configuration_and_the_machine_decide_who_is_measured(string more, int apiLevel, int cores, bool measured)
    {
        using var game = new MeasuredGame();
        SystemVersion.ApiLevel.Value = apiLevel;
        Processor.Cores.Value = cores;
        // The unknown metric must be passed over without disturbing the known one, which alone
        // accounts for the single report.
        game.Measure("Unknown FirstLoadTime", more);
        game.Module.NotifyGameIsPlayable();
        Assert.Equal(measured ? 1 : 0, game.TakeReports().Length);
    }

    [Fact]
    public void A_run_keeps_its_draw_through_every_update()
    {
        using var game = new MeasuredGame();
        var verdicts = new HashSet<bool>();
        // If each update drew anew at a rate of 0.5, twenty equal verdicts would come up by chance
        // once in 524,288 runs, so a single verdict shows that the draw is kept.
        for (var update = 0; update < 20; update++)
        {
            game.Measure("RuntimeMemorySnapshot", "activation_rate: 0.5");
            game.Ads.WillBeShown("shop");
            verdicts.Add(game.TakeReports().Length > 0);
        }

        Assert.Single(verdicts);
    }

    [Fact]
    public void A_load_time_waits_for_telemetry_and_is_reported_once_with_its_trace()
    {
        using var game = new MeasuredGame(first: false);
        game.Configure(null);
        // The module exists but has no configuration yet, so the time must be held back. Ages of
        // 300001 and -1 are refused, 1500 is the first accepted one, and 9000 comes too late to
        // replace it.
        foreach (var age in new[] { 300_001, -1, 1500, 9000 })
        {
            ProcessAge.Milliseconds.Value = age;
            game.Module.NotifyGameIsPlayable();
        }

        game.Measure("SubsequentLoadTime AppInstallSize DataDownloadVolume");
        // The repeated update must not repeat the report. The two size metrics stay silent through
        // the 70 seconds because this is not a first startup.
        game.Measure("SubsequentLoadTime AppInstallSize DataDownloadVolume");
        game.Run(seconds: 70);
        Assert.Equal(["Subsequent_Load_Time 1500"], game.TakeReports());
        var trace = Assert.Single(PerformanceTraces.GetInstance().Finished);
        // The trace lasts 1.5 seconds, the accepted age of 1500 ms, and not the time that went by
        // in the test.
        Assert.Equal(("[KRN] 1+ Load Time", 1.5), (trace.Name, trace.Length.TotalSeconds));
    }

    [Fact]
    public void Traces_are_kept_only_while_telemetry_is_on()
    {
        using var game = new MeasuredGame();
        // This module is created but not initialised, so the call must leave a journal line
        // instead of throwing.
        new TelemetryFactory(game).Create().StartTrace("early");
        Assert.EndsWith("Cannot invoke Telemetry.StartTrace before Telemetry is initialized.", Assert.Single(game.Headless.Lines).Text);

        game.Measure("Battery");
        game.Module.StartTrace("deal");
        game.Module.StartTrace("late");
        game.Module.SetAttribute("deal", "table", "pier");
        game.Module.SetMetric("deal", "cards", 4);
        game.Module.StopTrace("deal");
        // Turning telemetry off drops the open trace, so stopping "late" afterwards adds nothing
        // and "deal" remains the single finished one.
        game.Configure(null);
        game.Module.StopTrace("late");
        var trace = Assert.Single(PerformanceTraces.GetInstance().Finished);
        Assert.Equal(("pier", 4), (trace.Attributes["table"], trace.Metrics["cards"]));
    }

    /// <summary>
    /// The first row shows that the case of names does not matter. In the second, one malformed
    /// section also discards the valid CommonConfig, so the start counts as a subsequent one and an
    /// error is journaled. A literal null is treated as an error too.
    /// </summary>
    [Theory]
    [InlineData("{ commonconfig: { forceisfirststartup: true }, LowMemoryDebugger: { ChunkSize: 4 } }", "First_Load_Time 0", 0)]
    [InlineData("{ CommonConfig: { ForceIsFirstStartup: true }, FPSCollector: 3 }", "Subsequent_Load_Time 0", 1)]
    [InlineData("null", "Subsequent_Load_Time 0", 1)]
    public void A_testers_overrides_hold_whole_or_not_at_all(string overrides, string report, int errors)
    {
        using var game = new MeasuredGame(overrides, first: false);
        game.Measure("FirstLoadTime SubsequentLoadTime");
        game.Module.NotifyGameIsPlayable();
        Assert.Equal([report], game.TakeReports());
        Assert.Equal(errors, game.Headless.Lines.Count(line => line.Text.Contains("[QA] Failed to parse JSON config: ")));
    }

    [Fact]
    public void The_memory_debugger_takes_a_texture_at_each_beat()
    {
        using var game = new MeasuredGame("{ LowMemoryDebugger: { ChunkSize: 8, AllocationCadenceInSeconds: 2 } }");
        Kestrune.Logging.LoggerFactory.Default.Settings.LogLevel = Kestrune.Logging.LogLevel.Verbose;
        game.Configure(null);
        game.Run(seconds: 5);
        // Three textures in 5 seconds at a beat of 2 mean that the first is taken at once: at 0, 2
        // and 4 seconds. Telemetry itself is off, which does not stop the debugger.
        Assert.EndsWith("size 8x8. Total allocated textures: 3", game.Headless.Lines[^1].Text);
    }

    [Fact]
    public void A_plain_start_reports_to_the_games_own_server()
    {
        const string Overrides = "{ FPSCollector: { TargetFrameRate: 30, ReportingIntervalInSeconds: 5 } }";
        using var game = new PlayedGame(arguments: ["--telemetry_config", Overrides]);
        game.Run(seconds: 30);
        var events = string.Concat(game.Server.Events.Latest);
        Assert.All(["First_Load_Time", "Install_Storage_Size", "FPS_Average"], name => Assert.Contains($"Telemetry_{name}", events));
        // The overridden target must reach the screen as well as the collector.
        Assert.Equal(30, game.Headless.Game.Screen.TargetFrameRate);
        Assert.Empty(game.Headless.Errors());
    }
}
