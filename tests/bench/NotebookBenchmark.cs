using Blackjack;
using Engine;
using Tests.Challenges;

namespace Tests.Bench;

/// <summary>How smoothly the notebook's leaves turn; and a whole year of daily challenges, which fails if anything is lost.</summary>
public sealed class NotebookBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        yield return new("frame_rate_notebook", FramesPerSecond(), "frames/s");
        yield return new("challenge_days_passed_in_a_year", RestlessPlayer.Play(days: 365), "days");
    }

    static double FramesPerSecond()
    {
        using var window = new WindowHost("Blackjack", new(1280, 720)) { FullSpeed = true };
        using var game = HeadlessGame.Start(setup => setup with { Graphics = window.Graphics, WindowSize = window.Size });
        GameStart.Begin(game.Game);
        WindowBenchmark.FramesPerSecond(window, game.Game, "tap Chip_25");

        var app = BlackjackApplication.Instance;
        app.GoToTable(app.DailyChallengeManager.DailyChallengeTableConfig!, new()).Forget();
        WindowBenchmark.FramesPerSecond(window, game.Game, "tap GotIt", "wait 2");
        string[] thereAndBack = ["tap PreviousMonth", "wait 0.65", "tap NextMonth", "wait 0.65"];
        return WindowBenchmark.FramesPerSecond(window, game.Game, [.. thereAndBack, .. thereAndBack]);
    }
}
