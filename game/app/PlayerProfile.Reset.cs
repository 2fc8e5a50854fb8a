using Engine;
using KestRune;

namespace Blackjack;

/// <content>Starting over, and what testers may set.</content>
public sealed partial class PlayerProfile
{
    /// <summary>Seconds until the player may start over again.</summary>
    public int GameResetCooldown
    {
        get
        {
            if (JSON.DeserializeFromResources<int[]?>("GameResetCoolDowns", null) is not { Length: > 0 } cooldowns) return 0;

            var cooldown = cooldowns[Math.Min(NumberOfResets, cooldowns.Length - 1)];
            if (cooldown <= 0) return cooldown;

            var elapsed = (int)Math.Min(SinceLastReset.TotalSeconds, int.MaxValue);
            return Math.Max(cooldown - elapsed, 0);
        }
    }

    // Earlier versions stored the player's local time.
    TimeSpan SinceLastReset =>
        (LastResetTime.Kind == DateTimeKind.Utc ? RunningGame.Current.Clock.UtcNow : RunningGame.Current.Clock.LocalNow) - LastResetTime;

    /// <summary>Begins the wait anew if the clock has been set back to a time before it. It would otherwise last until that date.</summary>
    public void FollowClockBack()
    {
        if (SinceLastReset >= TimeSpan.Zero) return;
        data.LastResetTime = RunningGame.Current.Clock.UtcNow;
        Save();
    }

    /// <summary>
    /// Back to level 1. Ad removal and the counters are kept; the chips, bought and unclaimed ones too, only if the credit is not reset.
    /// </summary>
    public void ResetGameProgress(bool resetCredit)
    {
        var before = data;
        data = new PlayerData
        {
            AdsDisabled = before.AdsDisabled,
            ReceivedRewardIds = before.ReceivedRewardIds,
            RewardReceipts = before.RewardReceipts,
            TotalGameCount = before.TotalGameCount,
            LastPlayedTableId = BlackjackConfig.TableConfigs?.MinBy(table => table.UnlockLevel)?.TableId,
            NumberOfResets = before.NumberOfResets + 1,
            LastResetTime = RunningGame.Current.Clock.UtcNow,
        };
        if (resetCredit) BlackjackAnalytics.Instance.LogCurrencyTransaction("Settings", data.Credit - before.Credit, "other", "app_reset");
        else (data.Credit, data.UnclaimedReward) = (before.Credit, before.UnclaimedReward);

        BlackjackAnalytics.Instance.LogResetGame(resetCredit, NumberOfResets);
        Save();
        XpUpdated?.SafeInvoke();
        CreditUpdated?.SafeInvoke();
        host.RenewChipsOnOffer();
    }

    public void SetDebugCredit(long value)
    {
        var added = value - Credit;
        Credit = value;
        host.ShowCreditChange(added);
    }

    public void SetDebugLevel(int value)
    {
        data.XP = 0;
        Level = value;
        XpUpdated?.SafeInvoke();
        host.ShowExperience();
    }

    /// <summary>Keeps the stake that brings this much experience.</summary>
    public void SetOverrideXpReward(long xp) => OverrideXpReward = (long)MathF.Pow(10, (float)Math.Log2(xp / 100f));
}
