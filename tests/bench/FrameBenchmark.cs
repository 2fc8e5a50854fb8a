using System.Diagnostics;
using Blackjack;
using Engine;

namespace Tests.Bench;

/// <summary>What the game itself needs for a frame, without drawing.</summary>
public sealed class FrameBenchmark : IBenchmark
{
    const int Frames = 600;

    public IEnumerable<Figure> Measure()
    {
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        game.Play("""
            tap Chip_25
            wait 5
            """);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(game);
        yield return new("allocated_per_idle_frame", (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames, "bytes");

        game.Play("tap Deal");
        var watch = Stopwatch.StartNew();
        Run(game);
        yield return new("game_time_per_frame", watch.Elapsed.TotalMilliseconds / Frames, "ms");
    }

    static void Run(HeadlessGame game)
    {
        for (var frame = 0; frame < Frames; frame++) game.Frame();
    }
}
