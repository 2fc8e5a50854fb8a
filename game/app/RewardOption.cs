namespace Blackjack;

/// <summary>How chips that are given to the player are shown.</summary>
[Flags]
public enum RewardOption
{
    None = 0,
    TwoPiles = 1,
    DoubleChips = 2,
}
