/*
 * Drives a windowed game at level 15 through the lobby. The frame rate uses the stepped clock, so
 * drawing runs as fast as it can, while the change of table needs real time, since its length in
 * seconds is the result.
 */
using System.Diagnostics;
using Blackjack;

namespace Tests.Bench;

/// <summary>How smoothly the lobby's carousel moves, and how long a change of table takes.</summary>
public sealed class LobbyBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure() =>
        [new("frame_rate_lobby", FramesPerSecond(), "frames/s"), new("table_switch", SecondsOfSwitch(), "s")];

    static double FramesPerSecond()
    {
        using var game = new GameInWindow(level: 15);
        game.Play("tap Lobby", "wait 1.5");
        return game.FramesPerSecond([.. Turn("Next"), .. Turn("Previous")]);

        static IEnumerable<string> Turn(string button) => Enumerable.Repeat($"tap {button}\nwait 0.3", 4);
    }

    static double SecondsOfSwitch()
    {
        using var game = new GameInWindow(level: 15, stepped: false);
        game.Play("tap Lobby", "wait 1.5", "tap Table_Library");
        var watch = Stopwatch.StartNew();
        // The loop also ends at once if no fade ever began, hence the check of the active scene
        // afterwards.
        game.PlayWhile(() => game.Game.Scenes.FindFirst<UIFadeEffect>() != null);
        if (game.Game.Scenes.Active.Name != "Library") throw new InvalidOperationException("The player did not arrive.");
        return watch.Elapsed.TotalSeconds;
    }
}
