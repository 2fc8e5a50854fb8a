/*
 * Copies the stored settings into the switches on loading, and from then on writes each change
 * straight back to GameSettings. Connect attaches the listeners and remembers them, so that
 * OnClose can detach them; the subscription to the translations lasts until the object is
 * destroyed. The intent tells whether a daily challenge is on, which selects another template and
 * locks the switches for soft 17 and hints.
 */
using Engine;
using KestRune;
using KestRune.UI;

namespace Blackjack;

/// <summary>The player's switches, which take effect at once, and the links to language, help, legal texts and starting over.</summary>
public sealed class SettingsScreen : UIScreen<SettingsScreenIntent>
{
    /// <summary>
    /// Kept because detaching needs the very delegate that was attached; a new lambda with the same
    /// body would not match.
    /// </summary>
    readonly List<(Toggle Toggle, Action<bool> Listener)> listeners = [];

    public required Toggle soundToggle;
    public required Toggle hapticToggle;
    public required Toggle musicToggle;
    public required Toggle ambientNoiseToggle;
    public required Toggle mustHitSoft17Toggle;
    public required Toggle insuranceToggle;
    public required Toggle autoHintsToggle;
    public required Toggle cardScoreToggle;
    public required SceneObject hapticToggleContainer;
    public required IShowsText versionNumberText;
    public required ControlSkin languageRow;
    /// <summary>
    /// The template sets this on the regular screen only; on the variant itself it stays null.
    /// </summary>
    public SceneObject? dailyChallengesScreenVariant;

    static BlackjackApplication Application => BlackjackApplication.Instance;

    public override SceneObject? ScreenTemplateOverride(SettingsScreenIntent? intent) =>
        intent is { OpenedInDailyChallenge: true } ? dailyChallengesScreenVariant : null;

    public override void OnClose()
    {
        base.OnClose();
        foreach (var (toggle, listener) in listeners) toggle.Changed -= listener;
    }

    public void OnClickTermsAndConditions() => SupportConfig.Instance?.OpenTermsAndConditionsUrl();

    public void OnClickPrivacyPolicy() => SupportConfig.Instance?.OpenPrivacyPolicyUrl();

    /// <summary>
    /// Hands over this screen so that starting over can close it too, and the cooldown as it is at
    /// the moment of the click.
    /// </summary>
    public void OnClickResetGame() => Navigation.Push<ResetGameScreen, ResetGameIntent>(new(this, Application.PlayerProfile.GameResetCooldown));

    public void OnClickLanguages() => Navigation.Push<LanguageScreen>();

    public void OnHelpCenterClick() => BlackjackZendeskManager.Instance.OpenHelpCenter();

    /// <summary>
    /// Close must come first, since it takes away whatever is on top: after the push that would be
    /// the new screen.
    /// </summary>
    public void ShowDebugInfo()
    {
        Close();
        Navigation.Push<DebugInfoScreen>();
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        OnLocalize();
        Game.Translations.Changed += OnLocalize;
        // Without haptic feedback the whole row is hidden, not just locked.
        hapticToggleContainer.Active = Application.HapticFeedbackManager.Enabled;

        var settings = BlackjackApplication.GameSettings;
        var ownRules = !Intent.OpenedInDailyChallenge;
        Connect(soundToggle, settings.SoundEnabled, on => settings.SoundEnabled = on);
        Connect(musicToggle, settings.MusicEnabled, on => settings.MusicEnabled = on);
        Connect(ambientNoiseToggle, settings.AmbientNoiseEnabled, on => settings.AmbientNoiseEnabled = on);
        Connect(hapticToggle, settings.HapticEnabled, SwitchHaptics);
        Connect(mustHitSoft17Toggle, settings.DealerHitSoft17, on => settings.DealerHitSoft17 = on, ownRules);
        // Insurance depends on the table and not on the challenge. Without a table configuration
        // the pattern fails and the switch is locked.
        Connect(insuranceToggle, settings.Insurance, on => settings.Insurance = on, Application.TableConfig is { InsuranceAvailable: true });
        Connect(autoHintsToggle, settings.AutoHintEnabled, on => settings.AutoHintEnabled = on, ownRules && settings.HintsEnabled);
        Connect(cardScoreToggle, settings.CardCountEnabled, on => settings.CardCountEnabled = on);
        SDK.Analytics.LogEvent("Settings_Open");
    }

    protected override void OnDestroyed() => Game.Translations.Changed -= OnLocalize;

    static void SwitchHaptics(bool on)
    {
        // Stored before the trigger, so that the new value is already in place when the feedback
        // is asked for.
        BlackjackApplication.GameSettings.HapticEnabled = on;
        Application.HapticFeedbackManager.Trigger("screen_button_click");
    }

    /// <summary>
    /// Called once on loading, as the event reports only later changes. The version is composed
    /// text and has to be put together again for each language.
    /// </summary>
    void OnLocalize()
    {
        versionNumberText.Text = Localization.Mask.SettingsVersionMaskKey.With(Game.Device.AppVersion, BuildNumber.GetBuildNumber());
        languageRow.Face = languageRow.Face with { Detail = new Term(Localization.Text.LanguageKey) };
    }

    /// <summary>Listens only after the switch is set, or merely looking would save and report every setting.</summary>
    void Connect(Toggle toggle, bool on, Action<bool> listener, bool interactable = true)
    {
        toggle.IsOn = on;
        toggle.Interactable = interactable;
        toggle.Changed += listener;
        listeners.Add((toggle, listener));
    }
}
