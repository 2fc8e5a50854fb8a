namespace Blackjack;

/// <summary>Lets the ads decide whether one is due. It plays over the table, which goes on below it.</summary>
public sealed class ShowAdAction(AdConditions adConditions) : BlackjackAction
{
    public bool ShowingAd { get; private set; }

    public override void Execute() => FinishAfter(() =>
        ShowingAd = BlackjackApplication.Instance.BlackjackAds.TryShowInterstitial(adConditions, BlackjackAdsPlacements.DefaultInterstitial));
}
