namespace Blackjack;

/// <summary>Lets the ads decide whether one is due. The steps after this one wait for as long as it is up.</summary>
public sealed class ShowAdAction(AdConditions adConditions) : BlackjackAction
{
    public bool ShowingAd { get; private set; }

    public override void Execute() => FinishAfter(() =>
        ShowingAd = BlackjackApplication.Instance.BlackjackAds.TryShowInterstitial(adConditions, BlackjackAdsPlacements.DefaultInterstitial));
}
