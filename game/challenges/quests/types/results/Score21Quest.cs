using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the hands that win with 21, naturals aside.</summary>
public sealed class Score21Quest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured) =>
        IncrementQuestProgress(results.Zip(Hands).Count(static pair => pair is (GameResult.Win, { Score: MaxScore })));
}
