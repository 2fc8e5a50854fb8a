/*
 * Brings a headless game to a placed bet, counts the bytes that 600 idle frames allocate, then
 * taps Deal and times 600 more frames. The idle count has to come first, while the table is still
 * at rest.
 */
using System.Diagnostics;
using Engine;
using Tests.Screens;

namespace Tests.Bench;

/// <summary>What a settled game with its server and its ads needs for a frame, without drawing.</summary>
public sealed class FrameBenchmark : IBenchmark
{
    const int Frames = 600;

    public IEnumerable<Figure> Measure()
    {
        using var played = new PlayedGame();
        var game = played.Headless;
        game.Play("tap Chip_25");
        played.Settle();
        // This counter covers the current thread only, so allocations on other threads stay out of
        // the figure.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(game);
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        yield return new("allocated_per_idle_frame", allocated / (double)Frames, "bytes");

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
