namespace Blackjack;

/// <content>
/// Receipts keep a reward from being paid twice when its "paid" mark is in another file. The chips and their receipt are saved together,
/// the mark only after them, and the receipt is dropped only after the mark. One that is found at a launch stands in for its mark.
/// </content>
public sealed partial class PlayerProfile
{
    public bool HasReceipt(string receipt) => data.RewardReceipts.Contains(receipt);

    /// <summary>What follows the prefix, for each receipt that begins with it.</summary>
    public string[] ReceiptsAfter(string prefix) =>
        [.. data.RewardReceipts.Where(receipt => receipt.StartsWith(prefix, StringComparison.Ordinal)).Select(receipt => receipt[prefix.Length..])];

    /// <summary>Saves all that a grant changes together with its receipt.</summary>
    public void Pay(string receipt, Action grant)
    {
        using var _ = InOneSave();
        grant();
        data.RewardReceipts.Add(receipt);
        Save();
    }

    /// <summary>Only for a reward whose mark is on the disk, or that may be earned anew.</summary>
    public void DropReceipt(string receipt)
    {
        if (data.RewardReceipts.Remove(receipt)) Save();
    }
}
