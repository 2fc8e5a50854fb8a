using Engine;
using KestRune;

namespace Blackjack;

/// <content>The levels, and the other values that stay fixed for a run once they have been read.</content>
public static partial class BlackjackConfig
{
    static readonly PerGame<FixedValues> fixedValues = new(() => new FixedValues());

    /// <summary>Whether the offer of chips for a video comes back when the shop closes.</summary>
    public static bool NeedToResurfaceGetChipsAdPopupOnStoreClose => fixedValues.Value.ResurfaceGetChipsPopup;

    /// <summary>The language of the support pages, by the game's language; English for any other.</summary>
    public static IReadOnlyDictionary<string, string> SupportedZendeskLanguages => fixedValues.Value.ZendeskLanguages;

    /// <summary>The entry of a level, or the highest one; null when no levels are configured.</summary>
    public static PlayerLevelData? GetPlayerLevelData(int level) => fixedValues.Value.Levels?.Find(level);

    public static bool IsMaxLevel(int level) => fixedValues.Value.Levels is not { } levels || level == levels.Highest.Level;

    /// <summary>The level that an experience total of an earlier version comes to; 3.5 is halfway through level 3.</summary>
    public static double ConvertXpToLevel(long xp)
    {
        if (JSON.DeserializeFromResources<XpLevelConfig?>("XpLevelConfig", null, optional: true) is not { } config) return 1;

        var levels = config.Levels.OrderBy(level => level.Level).ToList();
        var total = 0L;
        var current = levels[0];
        foreach (var level in levels)
        {
            level.StartXP = total;
            total += level.XPPerLevel;
            if (xp < level.StartXP) break;
            current = level;
        }

        return Math.Min(((double)(xp - current.StartXP) / current.XPPerLevel) + current.Level, levels[^1].Level);
    }

    sealed class FixedValues
    {
        LevelTable? levels;

        public bool ResurfaceGetChipsPopup { get; } = Remote.GetBool("resurface_get_chips_ad_popup_on_store_close");

        public Dictionary<string, string> ZendeskLanguages { get; } = new()
        {
            ["English"] = "English",
            ["Japanese"] = "Japanese",
            ["French"] = "French",
            ["Spanish"] = "Spanish",
            ["Spanish (Mexico)"] = "Spanish",
            ["German"] = "German",
            ["Portuguese"] = "Portuguese",
            ["Portuguese (Brazil)"] = "Portuguese",
        };

        /// <summary>Cached as soon as any levels are configured.</summary>
        public LevelTable? Levels => levels ??= LevelTable.From(Remote.Get<PlayerLevelData[]>("levels"));
    }

    sealed class LevelTable
    {
        readonly Dictionary<int, PlayerLevelData> byLevel = [];

        LevelTable(PlayerLevelData[] levels)
        {
            Highest = levels.MaxBy(level => level.Level)!;
            foreach (var level in levels) byLevel.TryAdd(level.Level, level);
        }

        public PlayerLevelData Highest { get; }

        public static LevelTable? From(PlayerLevelData[]? levels) => levels is { Length: > 0 } ? new LevelTable(levels) : null;

        public PlayerLevelData Find(int level) => byLevel.GetValueOrDefault(level, Highest);
    }
}
