/*
 * Plays one round with fixed cards in a window and records the time between updates through a
 * component placed in the scene. FrameTimes joins only after the bet has settled, so earlier
 * frames don't count. Both figures come from the same list, sorted slowest first.
 */
using System.Diagnostics;
using Blackjack;
using Engine;

namespace Tests.Bench;

/// <summary>How smoothly a whole round is drawn, from the deal to the next bet.</summary>
public sealed class RoundBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        using var game = new GameInWindow(arguments: ["--cards", "10,6,9,10,5"]);
        game.Play("tap Chip_25", "wait 2");
        var times = new FrameTimes();
        SceneObject.Create("FrameTimes", times);
        game.Play("tap Deal", "tap Stand", "wait 9");

        var slowestFirst = times.Milliseconds.OrderDescending().ToList();
        yield return new("frame_rate_round", 1000 / slowestFirst.Average(), "frames/s");
        // The mean of the slowest hundredth: of 600 frames, the 6 slowest. With fewer than 100
        // frames nothing is taken, and Average throws.
        yield return new("slow_frames", slowestFirst.Take(slowestFirst.Count / 100).Average(), "ms");
    }

    sealed class FrameTimes : Component
    {
        readonly List<double> milliseconds = [];
        long last = Stopwatch.GetTimestamp();

        public IReadOnlyList<double> Milliseconds => milliseconds;

        protected override void OnUpdate()
        {
            var now = Stopwatch.GetTimestamp();
            milliseconds.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
            last = now;
        }
    }
}
