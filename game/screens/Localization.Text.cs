/*
 * Gives names in code to the keys of the game's texts, so that a caller can use a field instead of
 * spelling out the key. A field holds the key and not the words, so it can be made once and kept
 * while the language changes. Fields can be renamed freely, but a changed key needs the same
 * change in the translations. GetDCRoundAnswerText differs from the fields in that it puts its key
 * together when it is called.
 */
using Blackjack.DailyChallenges;
using Engine;

namespace Blackjack;

public static partial class Localization
{
    public static class Text
    {
        /// <summary>The name of a language, written in that language.</summary>
        public const string LanguageKey = "Text/Language";

        /// <summary>A tag before texts that a language draws in a script of its own.</summary>
        public const string FontPrefixKey = "Fonts/FontPrefix";

        /// <summary>
        /// The Common texts belong to no single screen. A wording changed to suit one place changes
        /// wherever else the same field is used.
        /// </summary>
        public static readonly Term Yes = new("Text/Common_Yes");
        public static readonly Term No = new("Text/Common_No");
        public static readonly Term Play = new("Text/Common_Play");
        public static readonly Term Replay = new("Text/Common_Replay");
        public static readonly Term Retry = new("Text/Common_Retry");
        public static readonly Term Ok = new("Text/Common_Ok");
        public static readonly Term Cancel = new("Text/Common_Cancel");
        public static readonly Term Info = new("Text/Common_Info");
        public static readonly Term LeaveGameTitle = new("Text/Common_LeaveGameTitle");
        public static readonly Term LeaveGameInRound = new("Text/Common_LeaveGameInRound");
        public static readonly Term LeaveGameMessage = new("Text/Common_LeaveGameMessage");
        public static readonly Term GdprTitle = new("Text/GDPR_Title");
        public static readonly Term GdprMessage = new("Text/GDPR_Message");
        public static readonly Term GdprYesButton = new("Text/GDPR_YesButton");
        public static readonly Term GdprNoButton = new("Text/GDPR_NoButton");
        public static readonly Term DeckChangedPopupTitle = new("Text/DeckChangedPopup_Title");
        public static readonly Term DeckChangedPopupMessage = new("Text/DeckChangedPopup_Message");
        public static readonly Term DailyChallengesExitPopupTitle = new("Text/DailyChallenges_ExitPopupTitle");
        public static readonly Term DailyChallengesExitPopupMessage = new("Text/DailyChallenges_ExitPopupMessage");
        public static readonly Term DailyChallengePushFinishGameMessage = new("Text/DailyChallenges_PushFinishGameMessage");
        public static readonly Term FinishRoundFirst = new("Text/Table_FinishRoundFirst");
        /// <summary>
        /// The keys of these four begin with AndroidRateUs, which the field names leave out.
        /// </summary>
        public static readonly Term RateUsTitle = new("Text/AndroidRateUs_Title");
        public static readonly Term RateUsMessage = new("Text/AndroidRateUs_Message");
        public static readonly Term RateUsNoButton = new("Text/AndroidRateUs_NoButton");
        public static readonly Term RateUsLaterButton = new("Text/AndroidRateUs_LaterButton");
        public static readonly Term ShopFree = new("Text/Shop_Free");
        public static readonly Term PurchaseFailedPopupTitle = new("Text/PurchaseFailedPopup_Title");
        /// <summary>
        /// The four messages differ by reason and share the title above. A further reason needs a
        /// field here and an entry under its key.
        /// </summary>
        public static readonly Term PurchaseFailedPopupUserCancelledMessage = new("Text/PurchaseFailedPopup_UserCancelledMessage");
        public static readonly Term PurchaseFailedPopupProductUnavailableMessage = new("Text/PurchaseFailedPopup_ProductUnavailableMessage");
        public static readonly Term PurchaseFailedPopupDuplicateTransactionMessage = new("Text/PurchaseFailedPopup_DuplicateTransactionMessage");
        public static readonly Term PurchaseFailedPopupDefaultMessage = new("Text/PurchaseFailedPopup_DefaultMessage");
        public static readonly Term LobbyHintsAvailable = new("Text/LobbyScreen_HintsAvailable");
        public static readonly Term LobbyInsuranceAvailable = new("Text/LobbyScreen_InsuranceAvailable");
        /// <summary>
        /// This is a text of its own and is not joined from the two before it, so a new wording for
        /// hints or insurance has to be made here as well.
        /// </summary>
        public static readonly Term LobbyHintsAndInsuranceAvailable = new("Text/LobbyScreen_HintsAndInsuranceAvailable");
        public static readonly Term LobbyAvailable = new("Text/LobbyScreen_Available");
        public static readonly Term LobbyUnavailable = new("Text/LobbyScreen_Unavailable");
        /// <summary>
        /// This key and the next one lack the Settings of their field names, so a search of the
        /// translations for the field name finds neither.
        /// </summary>
        public static readonly Term SettingsResetPopupMessage = new("Text/ResetPopup_Body");
        public static readonly Term SettingsResetNotAllowedPopupMessage = new("Text/ResetNotAllowedPopup_Body");
        public static readonly Term ConnectionFailedTitle = new("Text/ConnectionFailed_Title");
        public static readonly Term ConnectionFailedMessage = new("Text/ConnectionFailed_Message");
        public static readonly Term ResetOnUpdatePopupTitle = new("Text/ResetOnUpdatePopup_Title");
        public static readonly Term ResetOnUpdatePopupMessage = new("Text/ResetOnUpdatePopup_Message");
        public static readonly Term ResetOnUpdatePopupYes = new("Text/ResetOnUpdatePopup_Yes");
        public static readonly Term ResetOnUpdatePopupNo = new("Text/ResetOnUpdatePopup_No");

        /// <summary>
        /// The key ends in whatever the answer prints as: one that prints as X asks for
        /// "Text/DailyChallengeNotebook_Answer_X". Renaming an answer therefore changes the key,
        /// and the translations must follow. The result is a plain string, so a caller that keeps
        /// it has to ask again after a change of language.
        /// </summary>
        public static string GetDCRoundAnswerText(Answer answer) => new Term($"Text/DailyChallengeNotebook_Answer_{answer}");
    }
}
