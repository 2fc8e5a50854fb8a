using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>A quest that looks at each round when it is over.</summary>
public abstract class RoundResultQuest : TableQuest
{
    public sealed override void HandleRegularGameStart(BlackjackGame game) => game.GameEnded += OnGameEnded;

    protected sealed override void Leave(BlackjackGame game) => game.GameEnded -= OnGameEnded;

    protected abstract void OnGameEnded(GameResult[] results, bool insured);

    /// <summary>Goes by the results: two hands that are both bust have only one.</summary>
    protected IEnumerable<PlayerHand> WinningHands(GameResult[] results) =>
        results.Zip(Hands).Where(static pair => pair.First is GameResult.Win or GameResult.WinBlackjack).Select(static pair => pair.Second);
}
