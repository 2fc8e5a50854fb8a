/*
 * Checks which analytics events a start of the game sends and how the engine's share of the
 * startup time is measured. ReportsOfStart runs a whole headless game over one settings file in
 * the temporary folder, so its calls act as consecutive starts of one install and their order
 * matters: the first finds no settings, the second the same version, the third a newer one.
 * Dispose deletes that folder after a test.
 */
using System.Diagnostics;
using Engine;
using KestRune;
using KestRune.Analytics;
using Newtonsoft.Json.Linq;
using Tests.App;
using Xunit;

namespace Tests.Sdk.Stats;

public sealed class StartReportsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("starts-").FullName;

    [Fact]
    public void What_is_known_of_an_install_is_reported_when_it_is_news()
    {
        Assert.Equal(
            [
                "App_Start_Time_First", "App_First_Open", "GP_First_Open", "NOT_LAT", "InstallSourceInfo firstopen",
                "PackageInfo_Android firstopen", "DeviceInfo firstopen", "GP_Install_Referrer", "User_IDs firstopen",
            ],
            ReportsOfStart("1.0"));
        Assert.Equal(["App_Start_Time"], ReportsOfStart("1.0"));
        Assert.Equal(
            ["App_Start_Time", "App_Update", "InstallSourceInfo update", "PackageInfo_Android update", "DeviceInfo update", "User_IDs update"],
            ReportsOfStart("1.1"));
    }

    [Fact]
    public void The_engines_share_of_a_start_is_real_time_although_no_frame_has_run()
    {
        // The watch starts ahead of the game, so its reading at the assertion is an upper bound
        // for the engine's share, while the 30 ms of sleep guarantee the lower one.
        var watch = Stopwatch.StartNew();
        using var game = HeadlessGame.Start(setup => setup with { Stepped = false });
        var events = new EventLog();
        Thread.Sleep(30);
        SDKCore.Analytics.LogStartupTime();
        Assert.InRange((long)Assert.Single(events.Events).Payload!["engine"]!, 20, watch.ElapsedMilliseconds);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>Starts the same install once more, and ends it. An event is told by its name and what triggered it.</summary>
    IEnumerable<string> ReportsOfStart(string version)
    {
        using var game = HeadlessGame.Start(setup => setup with
        {
            AppVersion = version,
            SettingsFile = Path.Combine(folder, "settings.json"),
            Arguments = ["--install_source", """{"installingPackageName":"com.android.vending"}""", "--install_referrer", """{"from":"friends"}"""],
        });
        SDKCore.Analytics.AddTracker(new AltTesterTracker());
        SDK.Init();
        game.Run(seconds: 1);
        // Session events and completed init calls are dropped, so the expected lists need not name
        // them. An event without a trigger leaves a trailing blank, which TrimEnd removes.
        return [..
            from json in AltTesterHelper.GetLoggedAnalyticsEvents()
            let happened = JObject.Parse(json)
            let name = (string?)happened["Name"]
            where !name.EndsWith("Init_Call_Completed", StringComparison.Ordinal) && !name.StartsWith("Session", StringComparison.Ordinal)
            select $"{name} {happened.SelectToken("Payload.trigger")}".TrimEnd()];
    }
}
