namespace Blackjack.DailyChallenges;

/// <summary>
/// The chips for the first win of a day. The day counts as passed with the last answer, many seconds before they are shown. So they
/// wait among the player's unclaimed rewards meanwhile, which the next start pays if the game ends before.
/// </summary>
public sealed class ChallengeReward
{
    readonly PlayerProfile profile;
    bool paid;

    public ChallengeReward(PlayerProfile profile, long chips)
    {
        this.profile = profile;
        Chips = Math.Max(chips, 0);
        profile.AddReward(Chips);
    }

    public long Chips { get; }

    /// <summary>Only the first call counts.</summary>
    public void Pay()
    {
        if (paid) return;
        paid = true;
        profile.ClaimReward(Chips, visualise: false);
    }
}
