namespace Blackjack.DailyChallenges;

/// <summary>The pencil goes on to the next row.</summary>
public sealed class DailyChallengeRoundStartedAction(int round, DailyChallengeProgressView progressView) : BlackjackAction
{
    public override void Execute() => FinishAfter(() => progressView.SetCurrentRound(round));
}
