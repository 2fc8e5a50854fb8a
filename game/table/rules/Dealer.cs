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

    public bool CanHit => Hand != null && DrawsAt(Hand.Score);

    /// <summary>The up card could be half of a natural.</summary>
    public bool NeedToPeekSecondCard => UpCard.Rank == Rank.Ace || UpCard.Value == 10;

    public bool NeedToOfferAnInsurance => UpCard.Rank == Rank.Ace;

    Card UpCard => Hand![0];

    /// <summary>With a score that may count the hole card. Whether the hand is soft is judged by the open cards alone.</summary>
    public bool DrawsAt(int score) =>
        score < DealerScoreToStopHitting || (score == DealerScoreToStopHitting && settings.DealerHitSoft17 && Hand!.IsSoft);

    public Hand CreateHand() => Hand = new Hand(0);
}
