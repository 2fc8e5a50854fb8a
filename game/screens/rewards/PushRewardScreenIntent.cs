namespace Blackjack;

public sealed record PushRewardScreenIntent(long ChipsAmount);
