namespace Blackjack;

/// <content>Rewards from the server, which sends each again until the game confirms that it was consumed.</content>
public sealed partial class PlayerProfile
{
    const int RememberedRewards = 100;

    public bool HasReceived(long rewardId) => data.ReceivedRewardIds.Contains(rewardId);

    /// <summary>Saves all that a grant changes together with the reward's id: however the game ends, it was paid once or is still owed.</summary>
    public void Receive(long rewardId, Action grant)
    {
        if (HasReceived(rewardId)) return;
        using var _ = InOneSave();
        grant();
        data.ReceivedRewardIds.Add(rewardId);
        if (data.ReceivedRewardIds.Count > RememberedRewards) data.ReceivedRewardIds.RemoveAt(0);
        Save();
    }
}
