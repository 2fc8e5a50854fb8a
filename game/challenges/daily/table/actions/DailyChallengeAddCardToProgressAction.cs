namespace Blackjack.DailyChallenges;

/// <summary>A card that was turned is noted in the notebook.</summary>
public sealed class DailyChallengeAddCardToProgressAction(DailyChallengeProgressView progressView, Rank rank, bool isPlayerCard) : BlackjackAction
{
    public override void Execute() => FinishAfter(() => progressView.AddCardInfo(rank, isPlayerCard));
}
