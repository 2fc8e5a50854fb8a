/*
 * Holds the keys of texts that take values, which callers fill in through With. The values go in
 * by position, so a translation and its callers must agree on their order.
 */
using Engine;

namespace Blackjack;

public static partial class Localization
{
    /// <summary>Texts with placeholders.</summary>
    public static class Mask
    {
        public static readonly Term SettingsVersionMaskKey = new("Text/Settings_VersionNumber");
        public static readonly Term DailyChallengesTooltipMessageMask = new("Text/DailyChallenges_TooltipMessageMask");
        public static readonly Term ShopMoreValue = new("Text/Shop_MoreValue");
        public static readonly Term AddCoinsScreenAdBody = new("Text/AddCoinsScreen_AdBody");
        public static readonly Term AddCoinsScreenFreeBody = new("Text/AddCoinsScreen_FreeBody");
        public static readonly Term AddCoinsScreenButtonGetChips = new("Text/AddCoinsScreen_ButtonGetChips");
        /// <summary>
        /// The order depends on the language: GetOrdinalDate passes the ordinal day and then the
        /// month for English, but the month and then the day for Japanese.
        /// </summary>
        public static readonly Term DailyChallengeNotebookOrdinalDateMask = new("Text/DailyChallengeNotebook_OrdinalDateMask");
        public static readonly Term LobbyTableUnlocksAtLevelMask = new("Text/LobbyScreen_TableUnlocksAtLevelMask");
        /// <summary>
        /// Takes the table's name first and its unlock level second.
        /// </summary>
        public static readonly Term TableUnlockToastMask = new("Text/TableUnlockToastMask");
        public static readonly Term PlayInTableBannerMask = new("Text/PlayInTable_BannerMask");
        public static readonly Term PlayInDailyChallengeBannerMask = new("Text/PlayInDailyChallenge_BannerMask");
    }
}
