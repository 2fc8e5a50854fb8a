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
        profile.Pay(receipt: ReceiptPrefix + DailyChallengesData.KeyOf(day), () => profile.AddReward(Chips));
    }

    public long Chips { get; }

    /// <summary>
    /// The chips are saved before the day, in another file. If the game ended in between, their receipt marks the day as passed.
    /// </summary>
    public static void SettleReceipt(PlayerProfile profile, DailyChallengesProgress progress)
    {
        foreach (var paidDay in profile.ReceiptsAfter(ReceiptPrefix))
        {
            if (DailyChallengesData.DateOf(paidDay) is { } day && !progress.IsDayPassed(day)) progress.AddPassedDay(day);
            if (progress.IsSaved) profile.DropReceipt(ReceiptPrefix + paidDay);
        }
    }

    /// <summary>For a player who starts over: a receipt that is left would mark its day as passed again.</summary>
    public static void DropReceipts(PlayerProfile profile)
    {
        foreach (var paidDay in profile.ReceiptsAfter(ReceiptPrefix)) profile.DropReceipt(ReceiptPrefix + paidDay);
    }

    public static void Report(long chips) => BlackjackAnalytics.Instance.LogCurrencyTransaction(
        "Game_Screen", chips, DailyChallengeGameMode.ReportedAs, "daily_challenge_won", gameType: DailyChallengeGameMode.ReportedAs);

    /// <summary>Only the first call counts. Whoever makes it also reports the chips.</summary>
    /// <returns>False when they had been paid before.</returns>
    public bool Pay()
    {
        if (paid) return false;
        paid = true;
        profile.ClaimReward(Chips, visualise: false);
        return true;
    }
}
