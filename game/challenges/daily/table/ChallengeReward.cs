namespace Blackjack.DailyChallenges;

/// <summary>
/// The chips for the first win of a day. The day counts as passed many seconds before they are shown, so meanwhile they are saved as an
/// unclaimed reward. If the game ends in between, the next start pays them.
/// </summary>
public sealed class ChallengeReward
{
    const string ReceiptPrefix = "challenge_";

    readonly PlayerProfile profile;
    bool paid;

    public ChallengeReward(PlayerProfile profile, long chips, DateTime day)
    {
        this.profile = profile;
        Chips = Math.Max(chips, 0);
        profile.AddReward(Chips, receipt: ReceiptPrefix + DailyChallengesData.KeyOf(day));
    }

    public long Chips { get; }

    /// <summary>
    /// The chips are saved before the day, in another file. If the game ended in between, their receipt marks the day as passed.
    /// </summary>
    public static void SettleReceipt(PlayerProfile profile, DailyChallengesProgress progress)
    {
        if (profile.RewardReceipt is not { } receipt || !receipt.StartsWith(ReceiptPrefix, StringComparison.Ordinal)) return;
        if (DailyChallengesData.DateOf(receipt[ReceiptPrefix.Length..]) is { } day && !progress.IsDayPassed(day)) progress.AddPassedDay(day);
        profile.DropRewardReceipt();
    }

    /// <summary>Only the first call counts.</summary>
    public void Pay()
    {
        if (paid) return;
        paid = true;
        profile.ClaimReward(Chips, visualise: false);
    }
}
