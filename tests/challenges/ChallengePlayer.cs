using Blackjack;
using Blackjack.DailyChallenges;
using Engine;
using Newtonsoft.Json.Linq;
using Tests.Screens;
using Xunit;

namespace Tests.Challenges;

/// <summary>A player of the whole game for whom the daily challenge is open, and who knows the strategy chart.</summary>
sealed class ChallengePlayer : IDisposable
{
    /// <param name="config">Members of a JSON object that take the place of configured values.</param>
    /// <param name="arguments">Those of the launch.</param>
    public ChallengePlayer(string config = "", string[]? arguments = null)
    {
        // Quests pay chips of their own.
        var settings = JObject.Parse($"{{ 'quests': {{ 'enabled': false }}, {config} }}");
        Played = new(arguments: arguments, prepare: game => ((JObject)game.Server.InitCalls.ForEverybody["settings"]!).Merge(settings));
        SitDown();
    }

    public ChallengePlayer(PlayedGame played)
    {
        Played = played;
        SitDown();
    }

    public PlayedGame Played { get; }

    public static BlackjackApplication Root => BlackjackApplication.Instance;

    public static DailyChallengesProgress Progress => Root.DailyChallengeManager.DailyChallengesProgress;

    public static DailyChallengeTableController Controller => DailyChallengeTableController.Instance;

    public static DateTime Today => DailyChallengeManager.Today;

    public IEnumerable<string> Errors => Played.Headless.Errors();

    /// <summary>What the chart says to the cards that lie on the table.</summary>
    public static Answer RightAnswer(RunningGame game)
    {
        var hands = game.Scenes.All<HandView>().Select(static view => view.Hand).ToLookup(static hand => hand.IsPlayerHand);
        return Root.BasicStrategy.GetSolution(6, hands[false].Single(), hands[true].Single(), false, true).ToAnswer()!.Value;
    }

    public void Do(params string[] steps) => Played.Play(steps);

    /// <summary>From the regular table to the calendar, past the help of a first visit.</summary>
    public void Enter()
    {
        Do("tap DailyChallenge");
        if (Progress.NotAttemptedAnyChallengeYet) Do("tap GotIt");
        WaitFor("Play");
    }

    /// <summary>Plays until that control can be tapped.</summary>
    public void WaitFor(string control)
    {
        for (var frames = 0; !IsShown(control) || !Played.Navigation.InputEnabled || IsShown("Fade"); frames++)
        {
            if (frames > 1000) Assert.Fail($"{control} never came. {string.Join(' ', Errors)}");
            Played.Headless.Frame();
        }
    }

    public bool IsShown(string name) => Played.Headless.Game.Scenes.All<Component>().Any(part => part.Name == name && part.Object.ActiveInTree);

    public void Answer(bool right = true, int times = 1)
    {
        for (var round = 0; round < times; round++)
        {
            WaitFor("Question");
            var best = RightAnswer(Played.Headless.Game);
            Do($"tap {(right ? best : best == Blackjack.DailyChallenges.Answer.Hit ? "Stand" : "Hit")}", "wait 0.2");
        }
    }

    public void KillAndRestart(TimeSpan after = default)
    {
        ExpectNoErrors();
        Played.KillAndRestart(after);
        SitDown();
    }

    public void ExpectNoErrors() => Assert.Empty(Errors);

    public void Dispose() => Played.Dispose();

    void SitDown()
    {
        Played.Headless.FrameTime = TimeSpan.FromSeconds(0.1);
        Root.PlayerProfile.Level = BlackjackConfig.DailyChallengeConfig.DailyChallengeTableConfig!.UnlockLevel;
        Played.Headless.ResultOf(Ended(Root.GoToLastPlayedTable()));
    }

    static async Task<bool> Ended(Task task)
    {
        await task;
        return true;
    }
}
