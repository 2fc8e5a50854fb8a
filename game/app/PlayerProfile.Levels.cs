using Engine;
using KestRune;
using Kestrune.Logging;

namespace Blackjack;

/// <content>Experience and levels.</content>
public sealed partial class PlayerProfile
{
    /// <summary>How full the experience bar is, from 0 to 1.</summary>
    public float LevelProgress => LevelData is { XPPerLevel: > 0 } level ? Math.Clamp((float)XP / level.XPPerLevel, 0, 1) : 1;

    /// <summary>Ten times the stake brings twice the experience.</summary>
    public static long GetXpGainFromBet(long bet)
    {
        if (bet <= 0) return 0;

        // The logarithm of a power of ten comes out a hair too small on some systems; the factor is far below one point.
        const double hair = 1 + 1e-14;
        return (long)(100 * Math.Pow(2, Math.Log10(bet)) * hair);
    }

    public bool IsLevelUp(long bet) => LevelData is { IsMaxLevel: false } level && XP + GetXpGainFromBet(bet) >= level.XPPerLevel;

    /// <summary>Adds the experience for a round's stakes. A round brings one level at most, and what is left over is dropped.</summary>
    public void EarnXp(long stake)
    {
        if (LevelData is not { IsMaxLevel: false } level) return;

        var gain = GetXpGainFromBet(stake);
        Log.Logger.Info?.Log($"[BJ-GAMEPLAY] Bet = {stake}, Gain xp = {gain}, Gain level = {(double)gain / level.XPPerLevel}");
        if (XP + gain >= level.XPPerLevel) ReachNextLevel();
        else XP += gain;
        XpUpdated?.SafeInvoke();
    }

    void ReachNextLevel()
    {
        using (InOneSave())
        {
            data.Level++;
            data.XP = 0;
            AddReward(LevelData!.Reward);
        }

        BlackjackAnalytics.Instance.LogLevelUp(Level, Credit);
        LevelUp?.SafeInvoke(Level);
        var unlocked = BlackjackConfig.TableConfigs?.FirstOrDefault(table => table.UnlockLevel == Level);
        if (unlocked != null) TableUnlocked?.SafeInvoke(unlocked);
    }

    /// <summary>Earlier versions counted all experience from the first round on, and the rounds in a stored setting.</summary>
    void TakeOverEarlierExperience()
    {
        var reached = BlackjackConfig.ConvertXpToLevel(data.XP);
        data.Level = Math.Max((int)reached, 1);
        data.XP = (long)((reached - data.Level) * (LevelData?.XPPerLevel ?? 0));
        data.TotalGameCount = RunningGame.Current.Settings.GetInt("GameCompleteNumber");
        Save();
    }
}
