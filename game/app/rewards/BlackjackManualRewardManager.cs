using Engine;
using KestRune.Rewards;
using KestRune.UI;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>Offers the rewards that the server grants without a purchase: at the start, and later as soon as the table is at rest.</summary>
public sealed class BlackjackManualRewardManager
{
    readonly Queue<UserReward> notConsumedRewards = new();
    readonly RewardsManager rewardsManager;

    // Null until the start has come to the gifts.
    Task? claims;

    public BlackjackManualRewardManager(RewardsManager rewardsManager)
    {
        this.rewardsManager = rewardsManager;
        rewardsManager.RewardReceived += OnRewardReceived;
    }

    static PlayerProfile Profile => BlackjackApplication.Instance.PlayerProfile;

    /// <summary>Ends when the player has taken everything that has come so far.</summary>
    public Task ClaimManualRewards(INavigation navigation) => claims = ClaimAll(navigation);

    async Task ClaimAll(INavigation navigation)
    {
        while (notConsumedRewards.TryDequeue(out var next))
        {
            if (!Profile.HasReceived(next.Id)) await Claim(next, navigation);
            rewardsManager.ConsumeRewards(next);
        }
    }

    static async Task Claim(UserReward userReward, INavigation navigation)
    {
        var reward = userReward.Reward!;
        if (reward.RewardType != Reward.TypeCoins)
        {
            Profile.Receive(userReward.Id, () => BlackjackIAPService.Instance.ProcessReward([reward]));
            return;
        }

        Log.Info($"[BJ-SYSTEM] Manual chips reward: Quantity '{reward.Quantity}'");
        await BlackjackApplication.Instance.WaitForEndOfMove();
        await navigation.Push<ManualRewardScreen, ManualRewardScreenIntent>(new(userReward)).CloseTask;
    }

    async Task ClaimAtRest()
    {
        while (!BlackjackApplication.TableIsAtRest) await RunningGame.Current.Clock.NextFrame();
        await ClaimAll(BlackjackApplication.Navigation);
    }

    void OnRewardReceived(UserReward userReward)
    {
        if (!string.IsNullOrEmpty(userReward.TransactionId) || userReward.Reward is not { Quantity: > 0 }) return;
        if (!BlackjackIAPService.CanPay(userReward.Reward) || notConsumedRewards.Any(queued => queued.Id == userReward.Id)) return;
        userReward.ApplySale();
        notConsumedRewards.Enqueue(userReward);
        if (claims is { IsCompleted: true }) (claims = ClaimAtRest()).Forget();
    }
}
