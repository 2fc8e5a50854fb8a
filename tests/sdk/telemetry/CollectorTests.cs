/*
 * Checks what the telemetry collectors report, how often, and under which conditions they stay
 * silent. A test starts a MeasuredGame, names its metrics with Measure, sets the readings of a
 * pretended machine through static values such as MachineMemory.Available, lets time pass with Run
 * and compares the texts from TakeReports. Collectors that remember something across runs are
 * tested with several games around one GameHome. Since TakeReports empties the list, an assertion
 * covers just what came since the previous look.
 */
using Platform;
using Tests.Files;
using Xunit;

namespace Tests.Sdk.Telemetry;

public sealed class CollectorTests
{
    const long MiB = 1 << 20;

    [Fact]
    public void The_frame_rate_is_reported_until_its_quota_and_once_more_after_an_update()
    {
        using var game = new MeasuredGame("{ FPSCollector: { TargetFrameRate: 60, ReportingIntervalInSeconds: 2, ReportsToBeSent: 2 } }");
        game.Measure("FrameStability FrameStabilityAverage");
        game.Run(seconds: 2, framesPerSecond: 64);
        Assert.Equal(["FPS_Stability 0", "FPS_Average 64"], game.TakeReports());

        // The interval at 256 frames per second yields no report and does not use up the quota of
        // two either, as the next block still gets its pair.
        game.Run(seconds: 2, framesPerSecond: 256);
        Assert.Empty(game.TakeReports());

        // Slow frames begin after 1.0625 seconds, so the next report covers both rates. Its
        // stability of 50 lies halfway between the 0 expected at 64 frames per second and the 100
        // at 16.
        game.Run(seconds: 1.0625, framesPerSecond: 64);
        game.Run(seconds: 7, framesPerSecond: 16);
        // Reports come in pairs of stability and average. Single demands exactly one pair although
        // about four intervals have passed, which shows that the quota is spent.
        Assert.Equal("FPS_Stability 50", Assert.Single(game.TakeReports().Chunk(2))[0]);

        // An update allows one report beyond the spent quota: 8 seconds hold four intervals, yet
        // one figure is expected.
        game.Measure("FrameStability");
        game.Run(seconds: 8, framesPerSecond: 16);
        Assert.Equal(["FPS_Stability 100"], game.TakeReports());
    }

    [Fact]
    public void Memory_is_reported_until_its_quota_and_a_failed_reading_is_no_figure()
    {
        using var game = new MeasuredGame("{ MemoryCollector: { ReportingIntervalInSeconds: 5, ReportsToBeSent: 3 } }");
        game.Measure("RuntimeMemory");
        // The failed reading takes one of the three reports without sending a figure. The
        // remaining 40 seconds therefore give two, and the update halfway adds none.
        MachineMemory.UsedByGame.Fail();
        game.Run(seconds: 5);
        // One byte short of 201 MiB has to come out as 200, so figures are rounded down.
        MachineMemory.UsedByGame.Value = (201 * MiB) - 1;
        game.Run(seconds: 20);
        game.Measure("RuntimeMemory");
        game.Run(seconds: 20);
        Assert.Equal(["Runtime_Memory_Use 200", "Runtime_Memory_Use 200"], game.TakeReports());
    }

    [Fact]
    public void Before_an_ad_the_memory_of_now_and_the_most_ever_seen_are_reported()
    {
        using var game = new MeasuredGame();
        game.Measure("RuntimeMemorySnapshot MemoryHighWatermark");
        MachineMemory.UsedByGame.Value = 300 * MiB;
        game.Run(seconds: 11);
        // No time passes between this change and the ads, so the snapshot's 100 must come from a
        // reading made at the ad itself, while the high mark keeps the 300 seen earlier.
        MachineMemory.UsedByGame.Value = 100 * MiB;
        game.Measure("RuntimeMemorySnapshot MemoryHighWatermark", "enabled_placements: { rewarded_video: ['shop'] }");
        game.Ads.WillBeShown("deal");
        game.Ads.WillBeShown("shop");
        Assert.Equal(["Runtime_Memory_Use_Snapshot 100 shop", "Memory_High_Watermark 300 shop"], game.TakeReports());

        // Without enabled_placements the filter is gone, so "deal", which was passed over above,
        // is now reported.
        game.Measure("RuntimeMemorySnapshot");
        MachineMemory.UsedByGame.Value = 120 * MiB;
        game.Run(seconds: 1);
        game.Ads.WillBeShown("deal");
        Assert.Equal(["Runtime_Memory_Use_Snapshot 120 deal"], game.TakeReports());
    }

    /// <summary>
    /// Low memory is entered below 50 MiB and left above 150, and a value in between keeps the
    /// state: 49, 151, 100, 0 enters, exits, holds and enters again. Values equal to a threshold
    /// cross nothing and a negative reading is ignored. An entry threshold of 151, above the exit's
    /// 150, gives no reports at all.
    /// </summary>
    [Theory]
    [InlineData("", new[] { 50, 150, -1 }, "")]
    [InlineData("", new[] { 49, 10, 150, 40 }, "entered")]
    [InlineData("", new[] { 49, 151, 100, 0 }, "entered exited entered")]
    [InlineData("low_memory: { entered_threshold_in_mb: 150 }", new[] { 149, 150, 151 }, "entered exited")]
    [InlineData("low_memory: { entered_threshold_in_mb: 151 }", new[] { 10 }, "")]
    public void Memory_is_low_from_one_threshold_to_the_other(string more, int[] free, string states)
    {
        using var game = new MeasuredGame();
        game.Measure("LowMemoryState", more);
        foreach (var mebibytes in free)
        {
            MachineMemory.Available.Value = mebibytes * MiB;
            game.Run(seconds: 10);
        }

        Assert.Equal(states, string.Join(' ', game.TakeReports().Select(report => report.Split(' ')[1])));
    }

    /// <summary>
    /// Suspicion needs low memory together with either focus or an announced ad, since an ad can
    /// take the focus without the player having left. So 10 MiB free and no focus reports nothing,
    /// but the same with an ad does.
    /// </summary>
    [Theory]
    [InlineData(10, false, false, "LMKs_Confidence suspected")]
    [InlineData(900, false, false, "")]
    [InlineData(10, true, false, "")]
    [InlineData(10, true, true, "LMKs_Confidence suspected")]
    public void A_kill_in_front_of_the_player_while_memory_is_low_is_suspected(int free, bool unfocused, bool ad, string report)
    {
        using var home = new GameHome();
        // Has no using because home.Kill ends this game. Both games are set up around the same
        // home, which lets the second one learn how the first stood when it ended.
        var killed = new MeasuredGame(change: home.Around);
        MachineMemory.Available.Value = free * MiB;
        killed.Measure("LMKsConfidence");
        killed.Run(seconds: 10);
        if (ad) killed.Ads.WillBeShown("shop");
        killed.Headless.Game.Lifecycle.SetFocused(!unfocused);
        home.Kill(killed.Headless);

        using var next = new MeasuredGame(change: home.Around);
        next.Measure("LMKsConfidence");
        Assert.Equal(report, string.Concat(next.TakeReports()));
    }

    [Fact]
    public void A_kill_on_the_systems_record_is_reported_once()
    {
        using var home = new GameHome();
        // The stamp tells one kill from another: 7 is reported, 7 again is old news to the next
        // run, and 8 is a new kill. The home must outlive the games, or the second run could not
        // know that 7 was reported.
        foreach (var (stamp, report) in new[] { (7, "LMKs_Confidence confident"), (7, ""), (8, "LMKs_Confidence confident") })
        {
            using var game = new MeasuredGame(change: home.Around);
            MachineMemory.LastKill.Value = stamp;
            game.Measure("LMKsConfidence");
            Assert.Equal(report, string.Concat(game.TakeReports()));
        }
    }

    [Fact]
    public void Of_the_heat_only_the_latest_change_in_an_interval_is_reported()
    {
        using var game = new MeasuredGame();
        game.Measure("ThermalState");
        // Five changes over four runs of ten seconds lead to three reports, so a change that is
        // overtaken within its interval gives none.
        foreach (var statuses in new int[][] { [], [1, 3, 4], [5], [6] })
        {
            foreach (var status in statuses) ThermalSensor.Open().Change(status);
            game.Run(seconds: 10);
        }

        Assert.Equal(["ThermalState Nominal", "ThermalState Critical", "ThermalState Unknown"], game.TakeReports());
    }

    [Fact]
    public void The_battery_reports_what_was_used_and_a_reading_that_fails_counts_too()
    {
        using var game = new MeasuredGame("{ BatteryCollector: { ReportingIntervalInSeconds: 1, ReportsToBeSent: 4 } }");
        Battery.Supplies.Value = game.Headless.Game.Files.DataFolder;
        Supply("AC", ("type", "Mains"));
        // A battery of an attached device must be passed over. Its name sorts ahead of BAT0, so
        // taking the first battery found would read a constant 5 and never see any consumption.
        Supply("AMouse", ("type", "Battery"), ("scope", "Device"), ("capacity", "5"), ("status", "Discharging"));
        Supply("BAT0", ("type", "Battery"), ("capacity", "90"));
        game.Measure("Battery");
        // Consumption is the drop since the last good reading: 90 to 80 gives 0.1, the unknown
        // status gives no figure, 80 to 60 gives 0.2, and the rise to 90 gives 0. The failed
        // reading counts towards the quota of four, so the fall to 9 goes unreported.
        foreach (var (capacity, status) in new[] { (80, "Discharging"), (70, "Unknown"), (60, "Not charging"), (90, "Full"), (9, "Full") })
        {
            Supply("BAT0", ("capacity", $"{capacity}"), ("status", status));
            game.Run(seconds: 1);
        }

        Assert.Equal(["Battery_Consumption 0.1", "Battery_Consumption 0.2", "Battery_Consumption 0"], game.TakeReports());

        // Writes just the facts it is given, so the later calls for BAT0 leave its type file in
        // place. The newline at the end means that a reader has to trim.
        static void Supply(string name, params (string Name, string Text)[] facts)
        {
            var folder = Directory.CreateDirectory(Path.Combine(Battery.Supplies.Value, name)).FullName;
            foreach (var fact in facts) File.WriteAllText(Path.Combine(folder, fact.Name), fact.Text + "\n");
        }
    }

    [Fact]
    public void Only_ordinary_returns_are_timed_and_only_so_many()
    {
        using var game = new MeasuredGame("{ ResumeTimeCollector: { ReportsToBeSent: 2 } }");
        var lifecycle = game.Headless.Game.Lifecycle;
        game.Measure("ResumeTime");
        game.Ads.WillBeShown("shop");
        Assert.Empty(LeaveAndReturn());

        lifecycle.SetFocused(false);
        game.Run(seconds: 2);
        Assert.Empty(LeaveAndReturn());

        lifecycle.SetFocused(true);
        // Run's default of 4 frames per second makes a frame 250 ms long, so 500 is two frames.
        // The hour spent away does not enter the figure.
        Assert.Equal(["Game_Resume_Time 500"], LeaveAndReturn());
        Assert.Single(LeaveAndReturn());
        // Both reports of the quota are spent by now, and unlike with the frame rate an update
        // does not grant another.
        game.Measure("ResumeTime");
        Assert.Empty(LeaveAndReturn());

        string[] LeaveAndReturn()
        {
            lifecycle.SetPaused(true);
            lifecycle.ComeBack(TimeSpan.FromHours(1));
            game.Run(seconds: 1);
            return game.TakeReports();
        }
    }

    [Fact]
    public void A_first_run_reports_the_size_of_the_program_and_later_that_of_its_data()
    {
        using var game = new MeasuredGame();
        var data = game.Headless.Game.Files.DataFolder;
        ProgramFolder.Path.Value = Directory.CreateDirectory(Path.Combine(data, "files")).FullName;
        // Sizes are in KiB, rounded down: 3071 bytes give 2. The program lies inside the data
        // folder and counts there too, so with the 2049 bytes written later the sum is 5120,
        // exactly 5. Rounding the files one by one would give 4.
        File.WriteAllBytes(Path.Combine(data, "files", "program"), new byte[3071]);
        game.Measure("AppInstallSize DataDownloadVolume");
        game.Run(seconds: 59);
        File.WriteAllBytes(Path.Combine(data, ".fetched"), new byte[2049]);
        game.Measure("AppInstallSize DataDownloadVolume");
        game.Run(seconds: 70);
        Assert.Equal(["Install_Storage_Size 2", "Data_Download_Volume 5"], game.TakeReports());
    }
}
