namespace Blackjack;

/// <content>Rewards that are noted as paid in another file than this one.</content>
public sealed partial class PlayerProfile
{
    /// <summary>Who has paid and not yet noted it. Found after a launch, it says that the game ended in between.</summary>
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
