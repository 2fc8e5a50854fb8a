using System.Diagnostics;
using Blackjack;
using Engine;

namespace Tests.Bench;

/// <summary>How smoothly the table is drawn, and how soon it is there.</summary>
public sealed class WindowBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        yield return new("start_to_first_frame", SecondsToFirstFrame(), "s");

        using var window = new WindowHost("Blackjack", new(1280, 720)) { FullSpeed = true };
        using var game = HeadlessGame.Start(setup => setup with { Graphics = window.Graphics, WindowSize = window.Size });
        GameStart.Begin(game.Game);

        // The table waits for a bet at first; then the cards fly.
        yield return new("frame_rate_table", FramesPerSecond(window, game.Game, from: 0.5, to: 1.5), "frames/s");
        yield return new("frame_rate_dealing", FramesPerSecond(window, game.Game, from: 4, to: 10), "frames/s");
    }

    /// <summary>Of the whole program, from its call; its end takes a little of it.</summary>
    static double SecondsToFirstFrame()
    {
        var folder = Directory.CreateTempSubdirectory("first-frame-").FullName;
        var script = Path.Combine(folder, "script");
        File.WriteAllText(script, "quit");
        try
        {
            var watch = Stopwatch.StartNew();
            using var program = Process.Start(Path.Combine(AppContext.BaseDirectory, "blackjack"), ["--data", folder, "--script", script]);
            program.WaitForExit();
            if (program.ExitCode != 0) throw new InvalidOperationException("The game did not start.");
            return watch.Elapsed.TotalSeconds;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Between two moments of the game's own time, however long that takes.</summary>
    static double FramesPerSecond(WindowHost window, RunningGame game, double from, double to)
    {
        var watch = new Stopwatch();
        var frames = 0;
        game.WantsToQuit = false;
        window.Run(game, () =>
        {
            if (watch.IsRunning) frames++;
            else if (game.Clock.GameSeconds >= from) watch.Start();
            if (game.Clock.GameSeconds >= to) game.WantsToQuit = true;
        });
        return frames / watch.Elapsed.TotalSeconds;
    }
}
