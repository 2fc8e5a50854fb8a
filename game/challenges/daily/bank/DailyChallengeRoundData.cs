namespace Blackjack.DailyChallenges;

/// <summary>One question: the dealer's open card and the player's two, each named by its rank alone.</summary>
public sealed record DailyChallengeRoundData(string DealerCardName, string[] PlayerCardsName);
