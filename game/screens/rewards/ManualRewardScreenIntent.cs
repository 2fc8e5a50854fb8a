using KestRune.Rewards;

namespace Blackjack;

public sealed record ManualRewardScreenIntent(UserReward UserReward);
