using Engine;
using KestRune.Analytics;

namespace KestRune;

/// <summary>Methods that an outside test program calls by name.</summary>
public static class AltTesterHelper
{
    static readonly PerGame<Completion> ready = new(() => new Completion());

    public static void AltTesterReady() => ready.Value.Complete();

    public static async Task WaitForAltTester()
    {
        var game = RunningGame.Current;
        var start = game.Clock.SinceStart;
        await ready.Value.Task;
        game.Journal.Info($"[RORIDU] WaitForAltTester waited {(game.Clock.SinceStart - start).TotalMilliseconds} ms");
    }

    public static void EnableAdsDebugLogs() => SDK.Ads.DebugLogsEnabled = true;

    /// <summary>The events since the last call, each as JSON.</summary>
    public static List<string> GetLoggedAnalyticsEvents() => AltTesterTracker.GetLoggedEvents();

    /// <summary>The values in this JSON object overrule all others of remote configuration.</summary>
    public static void SetRemoteConfigOverrides(string json) => SDKCore.RemoteConfig.SetLocalOverrides(json);
}
