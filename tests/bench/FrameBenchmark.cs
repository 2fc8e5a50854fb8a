using System.Diagnostics;
using Blackjack;
using Engine;

namespace Tests.Bench;

/// <summary>What the game itself needs for a frame, without drawing.</summary>
public sealed class FrameBenchmark : IBenchmark
{
    const int Frames = 10_000;

    public IEnumerable<Figure> Measure()
    {
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        game.Run(seconds: 120);

        var allocated = new long[Frames];
        var watch = Stopwatch.StartNew();
        for (var frame = 0; frame < Frames; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.Frame();
            allocated[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
        }

        yield return new("game_time_per_frame", watch.Elapsed.TotalMilliseconds / Frames, "ms");

        // More than half of all frames pass while nothing changes, so the middle one is one of them.
        Array.Sort(allocated);
        yield return new("allocated_per_idle_frame", allocated[Frames / 2], "bytes");
    }
}
