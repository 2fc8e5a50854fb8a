namespace Blackjack;

/// <summary>The dealer's seat and the rule by which the dealer draws.</summary>
public sealed class Dealer
{
    public const int DealerScoreToStopHitting = 17;

    readonly GameSettings settings;

    public Dealer(GameSettings settings) => this.settings = settings;

    /// <summary>Null before the first round.</summary>
    public Hand? Hand { get; private set; }

    public bool HasNaturalBlackjack => Hand is { IsNaturalBlackjack: true };

    public bool CanHit
    {
        get
        {
            if (Hand == null) return false;
            var score = Hand.Score;
            return score < DealerScoreToStopHitting || (score == DealerScoreToStopHitting && settings.DealerHitSoft17 && Hand.IsSoft);
        }
    }

    /// <summary>The up card could be half of a natural.</summary>
    public bool NeedToPeekSecondCard => UpCard.Rank == Rank.Ace || UpCard.Value == 10;

    public bool NeedToOfferAnInsurance => UpCard.Rank == Rank.Ace;

    Card UpCard => Hand![0];

    public Hand CreateHand() => Hand = new Hand(0);
}
