/*
 * Brackets the telemetry collectors between two update listeners, each of which notes the time and
 * the bytes allocated so far on this thread. The difference between the two notes is the cost of
 * one frame, summed over 19,800 frames, or 330 seconds at 60 a second.
 */
using System.Diagnostics;
using KestRune;
using Kestrune.Telemetry.Proxy.Platform;
using Tests.Sdk.Telemetry;

namespace Tests.Bench;

/// <summary>What measuring costs a frame, with every collector on.</summary>
public sealed class TelemetryBenchmark : IBenchmark
{
    const int Frames = 60 * 330;

    public IEnumerable<Figure> Measure()
    {
        using var game = new MeasuredGame();
        game.Headless.Game.Screen.TargetFrameRate = 60;

        // Listeners are called in the order in which they subscribed, so the collectors run between these two.
        (long Time, long Bytes) before = default, after = default;
        game.LifecycleHelper.Update += _ => before = Now();
        game.Configure(SDK.RemoteConfig.Get<TelemetryConfig>(TelemetryConfig.Key));
        SDK.LifecycleHelper.OnUpdate += _ => after = Now();
        // Warms up for 30 seconds and takes away the reports made meanwhile, so that the first
        // measured frame isn't mistaken for one that reports.
        game.Run(seconds: 30, framesPerSecond: 60);
        game.TakeReports();

        var (time, quietBytes, quietFrames) = (TimeSpan.Zero, 0L, 0);
        for (var frame = 0; frame < Frames; frame++)
        {
            game.Headless.Frame();
            time += Stopwatch.GetElapsedTime(before.Time, after.Time);
            // A frame that brought a report counts in the time but not in the bytes, which are
            // averaged over the quiet frames alone.
            if (game.TakeReports().Length > 0) continue;
            quietBytes += after.Bytes - before.Bytes;
            quietFrames++;
        }

        yield return new("telemetry_cost_per_frame", time.TotalMilliseconds / Frames, "ms");
        yield return new("telemetry_allocated_per_quiet_frame", (double)quietBytes / quietFrames, "bytes");
    }

    static (long, long) Now() => (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
}
