using Kestrune.Logging;

namespace Blackjack;

/// <summary>The player's seat: one hand, two after a split, and the insurance stake.</summary>
public sealed class Player
{
    public const int MaxHandsCount = 2;

    readonly List<PlayerHand> hands = new(MaxHandsCount);

    public IReadOnlyList<PlayerHand> Hands => hands;

    /// <summary>What the player paid for insurance in this round; 0 when there is none.</summary>
    public long Insurance { get; set; }

    public bool HasNaturalBlackjack => hands.Count == 1 && hands[0].IsNaturalBlackjack;

    public bool HasFreeHandsSlots => hands.Count < MaxHandsCount;

    public void PrepareForNewRound()
    {
        Insurance = 0;
        hands.Clear();
    }

    public PlayerHand? CreateHand()
    {
        if (!HasFreeHandsSlots)
        {
            Log.Error($"[BJ-GAMEPLAY] You are trying to create player's hand number {hands.Count + 1}, but allowed maximum is only {MaxHandsCount}");
            return null;
        }

        var hand = new PlayerHand(hands.Count);
        hands.Add(hand);
        return hand;
    }
}
