namespace Blackjack.DailyChallenges;

/// <summary>The chips that a challenge has paid.</summary>
public sealed record DailyChallengeRewardScreenIntent(long ChipsCount);
