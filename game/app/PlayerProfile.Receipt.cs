namespace Blackjack;

/// <content>Receipts, which keep a reward from being paid twice when its "paid" mark is saved in another file.</content>
public sealed partial class PlayerProfile
{
    /// <summary>
    /// The reward that was paid and is not yet marked as paid. One that is found at a launch means that the game ended in between.
    /// </summary>
    public string? RewardReceipt => data.RewardReceipt;

    /// <summary>The chips and their receipt reach the disk together.</summary>
    public void AddReward(long value, string receipt)
    {
        data.RewardReceipt = receipt;
        AddReward(value);
    }

    public void DropRewardReceipt()
    {
        data.RewardReceipt = null;
        Save();
    }
}
