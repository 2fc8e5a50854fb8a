using System.Diagnostics;
using Blackjack;
using Engine;

namespace Tests.Bench;

/// <summary>How smoothly the lobby's carousel moves, and how long the way to another table takes.</summary>
public sealed class LobbyBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        using var window = new WindowHost("Blackjack", new(1280, 720)) { FullSpeed = true };
        using var game = HeadlessGame.Start(setup => setup with { Graphics = window.Graphics, WindowSize = window.Size });
        new SavedRecords().Save(PlayerProfile.ProfileKey, new PlayerData { Level = 15 });
        GameStart.Begin(game.Game);
        WindowBenchmark.FramesPerSecond(window, game.Game, "tap Lobby", "wait 1.5");
        string[] thereAndBack = [.. Turn("Next"), .. Turn("Previous")];
        yield return new("frame_rate_lobby", WindowBenchmark.FramesPerSecond(window, game.Game, thereAndBack), "frames/s");
        yield return new("table_switch", SecondsOfSwitch(window, game.Game), "s");

        static IEnumerable<string> Turn(string button) => Enumerable.Repeat($"tap {button}\nwait 0.3", 4);
    }

    /// <summary>The clock is stepped, so each frame counts as long as it took here, but never less than a display would show it.</summary>
    static double SecondsOfSwitch(WindowHost window, RunningGame game)
    {
        var (seconds, frameOfDisplay) = (0.0, 1.0 / 60);
        WindowBenchmark.FramesPerSecond(window, game, "tap Table_Library");
        while (game.Scenes.FindFirst<UIFadeEffect>() is { Object.Active: true })
        {
            var (watch, from) = (Stopwatch.StartNew(), game.Clock.SinceStart);
            WindowBenchmark.FramesPerSecond(window, game, "wait 0.01");
            seconds += Math.Max(watch.Elapsed.TotalSeconds, Math.Max(frameOfDisplay, (game.Clock.SinceStart - from).TotalSeconds));
        }

        return seconds;
    }
}
