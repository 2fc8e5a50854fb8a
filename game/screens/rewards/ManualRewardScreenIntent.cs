using KestRune.Rewards;

namespace Blackjack;

/// <summary>The server's reward that is to be shown and paid.</summary>
public sealed record ManualRewardScreenIntent(UserReward UserReward);
