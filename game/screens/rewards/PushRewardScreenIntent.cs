namespace Blackjack;

/// <summary>The chips that a message has brought.</summary>
public sealed record PushRewardScreenIntent(long ChipsAmount);
