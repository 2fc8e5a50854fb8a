/*
 * Builds the settings twice, for normal play and for the daily challenge, and stores the second in
 * the first, where SettingsScreen picks it by its intent. Sheet only lays out the rows; Screen
 * finds them again by name, gives them to a SettingsScreen and ties the clicks. The names in Sheet
 * and Rules must therefore match those that Screen looks up. Each entry of Rules yields a switch
 * row, an info button and a hidden bubble.
 */
using Engine;

namespace Blackjack;

/// <summary>Switches in two groups, the ways to other pages below them, and the version in the last line.</summary>
public static class SettingsScreenTemplate
{
    /// <summary>
    /// The language page uses this width too, so a change here affects both.
    /// </summary>
    public const float Width = 1200;
    const float BetweenColumns = 24;
    const float BubbleWidth = 480;

    /// <summary>The rows that have an explanation.</summary>
    static readonly (string Name, string Icon, string Text)[] Rules =
    [
        ("MustHitSoft17", "soft", "Text/Settings_Soft17"),
        ("Insurance", "shield", "Text/Settings_Insurance"),
        ("AutoHints", "hint", "Text/Settings_AutoHints"),
        ("CardScore", "count", "Text/Settings_CardCount"),
    ];

    public static SceneObject Build(Style style)
    {
        var regular = Screen(style, "Text/Settings_AtTheTable");
        // The variant is only held in a field, not placed under the regular screen, so it gets its
        // sounds by a call of its own.
        regular.Get<SettingsScreen>()!.dailyChallengesScreenVariant = Screen(style, "Text/Settings_InTheChallenge").WithSounds();
        return regular;
    }

    /// <summary>Builds the sheet without its behaviour.</summary>
    public static SceneObject Sheet(Style style, string rulesHeading = "Text/Settings_AtTheTable") => style.Sheet(
        Width,
        "Text/Settings_Title",
        Flat.Columns(
            BetweenColumns,
            style.NamedRows(
                "Text/Settings_SoundAndLanguage",
                style.SwitchRow("Sound", "sound", "Text/Settings_Sound"),
                style.SwitchRow("Music", "music", "Text/Settings_Music"),
                style.SwitchRow("AmbientNoise", "room", "Text/Settings_Ambience"),
                style.SwitchRow("Vibration", "shake", "Text/Settings_Vibration"),
                style.LinkRow("Languages", "globe", "Text/Settings_Language")),
            style.NamedRows(
                rulesHeading,
                [.. Rules.Select(rule => style.SwitchRow(rule.Name, rule.Icon, rule.Text).WithButton(style.InfoButton("Explain" + rule.Name)))])),
        Flat.Columns(
            BetweenColumns,
            style.Rows(
                style.LinkRow("HelpCenter", "help", "Text/Settings_HelpCenter"),
                style.LinkRow("ResetGame", "reset", "Text/Settings_Reset")),
            style.Rows(
                style.LinkRow("TermsAndConditions", "page", "Text/Settings_Terms"),
                style.LinkRow("PrivacyPolicy", "privacy", "Text/Settings_Privacy"))),
        VersionLine(style));

    static SceneObject Screen(Style style, string rulesHeading)
    {
        var sheet = Sheet(style, rulesHeading);
        // Each name must exist in the sheet. A missing one gives null, which is used unchecked and
        // fails while the screen is being built.
        var screen = new SettingsScreen
        {
            Transparent = true,
            soundToggle = Switch("Sound"),
            musicToggle = Switch("Music"),
            ambientNoiseToggle = Switch("AmbientNoise"),
            hapticToggle = Switch("Vibration"),
            mustHitSoft17Toggle = Switch("MustHitSoft17"),
            insuranceToggle = Switch("Insurance"),
            autoHintsToggle = Switch("AutoHints"),
            cardScoreToggle = Switch("CardScore"),
            hapticToggleContainer = Part("Vibration"),
            versionNumberText = Part("Version").Get<Label>()!,
            languageRow = Part("Languages").Get<ControlSkin>()!,
        };
        Part("Close").OnClick(screen.Close);
        Part("Languages").OnClick(screen.OnClickLanguages);
        Part("HelpCenter").OnClick(screen.OnHelpCenterClick);
        Part("ResetGame").OnClick(screen.OnClickResetGame);
        Part("TermsAndConditions").OnClick(screen.OnClickTermsAndConditions);
        Part("PrivacyPolicy").OnClick(screen.OnClickPrivacyPolicy);
        Part("Version").Add(new DebugInfoActivator { settingsScreen = screen });
        // The names are derived from the rule: "Insurance" ties the button "ExplainInsurance" to
        // the text "Text/Settings_Insurance_Explanation". A new rule needs a text with that
        // ending.
        var explanations = Flat.New("Explanations", new Zoomed()).Filling()
            .With([.. Rules.Select(rule => Explanation(style, Part("Explain" + rule.Name), rule.Text + "_Explanation"))]);
        // The explanations come after the sheet, so that an open one lies over it and takes the
        // next click.
        return Flat.New("Settings", screen).Filling().With(sheet, explanations).MovingAsPopup(style);

        SceneObject Part(string name) => sheet.Find(name)!;

        Toggle Switch(string name) => Part(name).Get<Toggle>()!;
    }

    static SceneObject VersionLine(Style style)
    {
        // Empty until SettingsScreen writes the version into it on loading.
        var line = style.Small.Label("", TextAlign.Middle).Sized(0, 56).TallHeight(30);
        line.Name = "Version";
        // DebugInfoActivator is added to this object and counts clicks, so the label has to answer
        // to the pointer.
        line.Get<Label>()!.Touchable = true;
        return line;
    }

    /// <summary>A bubble at its button; a click anywhere puts it away.</summary>
    static SceneObject Explanation(Style style, SceneObject button, string text)
    {
        // HangingBubble gets the button's place and moves the bubble there while it is shown, so
        // the position given here is only a start. The width is fixed, and the height follows the
        // text.
        var bubble = Flat.New(
                "Bubble",
                new ControlSkin(style.Looks.Tooltip),
                new CanvasGroup(),
                new VerticalLayout { Padding = new(26, 26, 18, 20), ControlsWidth = true, ControlsHeight = true, ExpandsWidth = true },
                new FitToContent { Height = Fit.Preferred },
                new HangingBubble(button.Place()))
            .At(Flat.Top, 0, 0, BubbleWidth, 0)
            .With((style.Body with { Size = 23 }).Label(text, TextAlign.Middle));
        var explainer = new SettingsExplainer();
        // The clear picture gives the button a surface as large as the window, which is how a
        // click beside the bubble also reaches OnClickHide.
        var panel = Flat.New("Explanation", explainer, new Picture(Color.Clear), new Button()).Filling().With(bubble).OnClick(explainer.OnClickHide);
        // Has to start switched off: an enabled explainer sets the flag shared by all of them, and
        // no other explanation could open.
        panel.Active = false;
        button.OnClick(explainer.OnClickShow);
        return panel;
    }
}
