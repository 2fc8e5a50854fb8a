using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the rounds in which a hand wins with a certain score, naturals included.</summary>
public sealed class WinRoundsScoreQuest : RoundResultQuest
{
    public const string ScoreParameter = "score";

    public override int SubTarget => Config.Parameter(ScoreParameter);

    protected override void OnGameEnded(GameResult[] results, bool insured)
    {
        if (WinningHands(results).Any(hand => hand.Score == SubTarget)) CountOne();
    }
}
