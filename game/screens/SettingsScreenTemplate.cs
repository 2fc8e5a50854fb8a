/*
 * Lays out the settings as one sheet: two columns of named groups, two columns of links below
 * them, and the version at the foot. It only builds the rows, and nothing here reads or stores a
 * setting.
 */
using Engine;

namespace Blackjack;

public static class SettingsScreenTemplate
{
    public const float Width = 1200;
    const float BetweenColumns = 24;

    /// <summary>
    /// Both pairs of columns hold equally many rows on either side, four and four, then two and
    /// two. A row added to one side alone leaves the pair uneven. The version label uses the same
    /// key as Localization.Mask.SettingsVersionMaskKey, a text with a placeholder, and no value is
    /// given here.
    /// </summary>
    public static SceneObject Build(Style style) => style.Sheet(
        Width,
        "Text/Settings_Title",
        Flat.Columns(
            BetweenColumns,
            style.NamedRows(
                "Text/Settings_SoundAndLanguage",
                style.SwitchRow("Sound", "sound", "Text/Settings_Sound"),
                style.SwitchRow("Music", "music", "Text/Settings_Music"),
                style.SwitchRow("AmbientNoise", "room", "Text/Settings_Ambience"),
                style.LinkRow("Languages", "globe", "Text/Settings_Language")),
            style.NamedRows(
                "Text/Settings_AtTheTable",
                style.SwitchRow("MustHitSoft17", "soft", "Text/Settings_Soft17").WithButton(style.InfoButton("ExplainSoft17")),
                style.SwitchRow("Insurance", "shield", "Text/Settings_Insurance").WithButton(style.InfoButton("ExplainInsurance")),
                style.SwitchRow("AutoHints", "hint", "Text/Settings_AutoHints").WithButton(style.InfoButton("ExplainHints")),
                style.SwitchRow("CardScore", "count", "Text/Settings_CardCount").WithButton(style.InfoButton("ExplainCardCount")))),
        Flat.Columns(
            BetweenColumns,
            style.Rows(
                style.LinkRow("HelpCenter", "help", "Text/Settings_HelpCenter"),
                style.LinkRow("ResetGame", "reset", "Text/Settings_Reset")),
            style.Rows(
                style.LinkRow("TermsAndConditions", "page", "Text/Settings_Terms"),
                style.LinkRow("PrivacyPolicy", "privacy", "Text/Settings_Privacy"))),
        style.Small.Label("Text/Settings_VersionNumber", TextAlign.Middle).Sized(0, 56).TallHeight(30));
}
