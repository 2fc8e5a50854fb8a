using System.Diagnostics;
using Blackjack;
using Engine;

namespace Tests.Bench;

/// <summary>How smoothly the table is drawn, and how soon it is there.</summary>
public sealed class WindowBenchmark : IBenchmark
{
    /// <summary>The program as players start it, where the caller has built that.</summary>
    public static string GameToPlay =>
        Environment.GetEnvironmentVariable("GAME_TO_PLAY") ?? Path.Combine(AppContext.BaseDirectory, "blackjack");

    public IEnumerable<Figure> Measure()
    {
        yield return new("start_to_first_frame", SecondsFromStartTo("quit"), "s");
        yield return new("start_to_playable", SecondsFromStartTo("tap Chip_25"), "s");

        using var window = new WindowHost("Blackjack", new(1280, 720)) { FullSpeed = true };
        using var game = HeadlessGame.Start(setup => setup with { Graphics = window.Graphics, WindowSize = window.Size });
        Undisturbed.Begin(game.Game);
        FramesPerSecond(window, game.Game, "tap Chip_25", "wait 2");
        yield return new("frame_rate_table", FramesPerSecond(window, game.Game, "wait 2"), "frames/s");
        yield return new("frame_rate_dealing", FramesPerSecond(window, game.Game, "tap Deal", "wait 3"), "frames/s");
    }

    /// <summary>Of the whole program, from its call; its end takes a little of it.</summary>
    static double SecondsFromStartTo(string step)
    {
        var folder = Directory.CreateTempSubdirectory("first-frame-").FullName;
        var script = Path.Combine(folder, "script");
        File.WriteAllText(script, step);
        try
        {
            var watch = Stopwatch.StartNew();
            using var program = Process.Start(GameToPlay, ["--data", folder, "--script", script]);
            program.WaitForExit();
            if (program.ExitCode != 0) throw new InvalidOperationException("The game did not start.");
            return watch.Elapsed.TotalSeconds;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>The game's own time is stepped, so every machine draws the same pictures.</summary>
    internal static double FramesPerSecond(WindowHost window, RunningGame game, params string[] steps)
    {
        var drawn = window.Graphics.Drawn;
        var watch = Stopwatch.StartNew();
        game.WantsToQuit = false;
        if (window.Play(game, Script.Parse(string.Join('\n', steps))) is { } failure) throw new ScriptException(failure);
        return (window.Graphics.Drawn - drawn) / watch.Elapsed.TotalSeconds;
    }
}
