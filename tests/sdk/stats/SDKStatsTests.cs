/*
 * Checks how SDKStats tells a first start from a later one and from an update. Each case stores
 * what an earlier run would have left, and calls Init on two instances in turn within one game.
 */
using Engine;
using KestRune;
using Xunit;

namespace Tests.Sdk.Stats;

public sealed class SDKStatsTests
{
    /// <summary>
    /// When no earlier version is known, the current 2.0 is given as the previous one.
    /// </summary>
    [Theory]
    [InlineData(0, "", true, "2.0")]
    [InlineData(12, "", false, "2.0")]        // installed before starts were counted
    [InlineData(12, "1.9", false, "1.9")]     // updated from a version that kept its number elsewhere
    public void The_first_start_and_an_update_are_told_apart(int sessions, string versionBefore, bool isFirst, string previous)
    {
        using var game = HeadlessGame.Start(setup => setup with { AppVersion = "2.0" });
        if (sessions > 0) game.Game.Settings.SetInt("KRN_SessionNumber", sessions);
        if (versionBefore != "") game.Game.Settings.SetText("AppVersion", versionBefore);

        var stats = new SDKStats();
        stats.Init();
        Assert.Equal((isFirst, sessions + 1, previous), (stats.FirstStartup, stats.AppStartCount, stats.PrevAppVersion));
        Assert.Equal(game.Game.Clock.UtcNow, stats.InstallDate);

        // The clock moves on, so the second instance can only match the install date by reading
        // the stored one.
        game.Run(seconds: 1);
        var next = new SDKStats();
        next.Init();
        Assert.Equal((false, "2.0", stats.InstallDate), (next.FirstStartup, next.PrevAppVersion, next.InstallDate));
    }
}
