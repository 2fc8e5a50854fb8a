namespace Blackjack;

/// <summary>Holds the table after a daily challenge for as long as an ad is up.</summary>
public sealed class ShowDcWinAdAction(bool won, bool wonPreviously) : BlackjackAction
{
    public override double TimeLimit => double.PositiveInfinity;

    public override void Execute() => FinishAfter(() => BlackjackApplication.Instance.BlackjackAds.TryShowDcWinInterstitial(won, wonPreviously));
}
