namespace Blackjack;

/// <summary>A pair that became two hands; the scores are those before either got its second card.</summary>
public sealed record HandSplitArgs(Hand SplitHand, Hand NewHand, Card PulledCard, string SplitHandScore, string NewHandScore);
