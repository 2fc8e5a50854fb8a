using Engine;

namespace Blackjack;

/// <summary>Sets the player's chips and level to what a tester has typed, and lets the top bar follow.</summary>
static class ProfileCheats
{
    /// <summary>Leaves room above it for every win.</summary>
    const long MostCredit = 1_000_000_000_000_000;

    /// <summary>What the smallest stake brings.</summary>
    const long LeastXp = 100;

    /// <summary>Much more would need a stake too large for a long.</summary>
    const long MostXp = 10_000_000;

    /// <summary>Each has a popup of its own, which nobody wants to click away a hundred times.</summary>
    const int MostLevelsCelebrated = 3;

    static PlayerProfile Profile => BlackjackApplication.Instance.PlayerProfile;

    static UITopBar? TopBar => RunningGame.Current.Scenes.FindFirst<UITopBar>();

    static bool AtRegularTable => DebugController.Instance.Exists();

    public static void SetCredit(string text)
    {
        if (DebugInput.Number(text, 0, MostCredit) is not { } credit) return;
        Profile.SetDebugCredit(credit);
        GameHost.Current.RenewChipsOnOffer();
        ShowCreditInChallenge();
    }

    public static void SetLevel(string text)
    {
        if (DebugInput.Number(text, 1, BlackjackConfig.GetPlayerLevelData(int.MaxValue)?.Level ?? 1) is not { } number) return;
        var level = (int)number;
        var firstShown = AtRegularTable ? level - MostLevelsCelebrated : level;
        if (firstShown > Profile.Level || !AtRegularTable) SkipTo(firstShown);

        // A level's popup pays from the unclaimed rewards, so they have to be there.
        for (var next = Profile.Level + 1; next <= level; next++) Profile.AddReward(BlackjackConfig.GetPlayerLevelData(next)?.Reward ?? 0);
        Profile.SetDebugLevel(level);
        if (TopBar is not { } bar) return;
        bar.UpdateQuestButtons();
        if (AtRegularTable) bar.UpdateDailyChallengeButton();
    }

    /// <summary>0 ends the override.</summary>
    public static void OverrideXp(string text)
    {
        if ((text == "0" ? 0 : DebugInput.Number(text, LeastXp, MostXp)) is { } xp) Profile.SetOverrideXpReward(xp);
    }

    public static void GiveReward(long amount, bool doubled)
    {
        if (doubled) amount *= 2;
        Profile.AddReward(amount);
        var piles = doubled ? RewardOption.TwoPiles : RewardOption.None;
        BlackjackApplication.Instance.ClaimReward(amount, piles, visualize: true, claimed: ShowCreditInChallenge);
    }

    static void SkipTo(int level)
    {
        Profile.SetDebugLevel(level);
        if (TopBar is { } bar) bar.ExperienceBar.FillFinalLevel(animated: false);
    }

    /// <summary>A regular table does that by itself, in the order of its steps.</summary>
    static void ShowCreditInChallenge()
    {
        if (!AtRegularTable && TopBar is { } bar) bar.UpdateCreditLabel();
    }
}
