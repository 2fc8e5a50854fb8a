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
        using var game = new GameInWindow();
        game.Play("tap Chip_25");

        var app = BlackjackApplication.Instance;
        app.GoToTable(app.DailyChallengeManager.DailyChallengeTableConfig!, new()).Forget();
        game.Play("tap GotIt", "wait 2");
        string[] thereAndBack = ["tap PreviousMonth", "wait 0.65", "tap NextMonth", "wait 0.65"];
        return game.FramesPerSecond([.. thereAndBack, .. thereAndBack]);
    }
}
