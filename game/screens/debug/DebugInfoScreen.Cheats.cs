/*
 * Makes the panel's rows that change the game, from log level and mercy mode to credits, rewards
 * and table animations. Refresh asks Cheats for them only in debug mode, and each call builds new
 * models from the values of that moment. A handler that needs another row reaches it through a
 * field or a captured local. GetReward and ShowAtTable close the panel once their work is done,
 * but leave it open when they refuse.
 */
using System.Globalization;
using KestRune;
using KestRune.HapticFeedback;
using KestRune.UI.DebugElements;
using Kestrune.Logging;
using static Engine.Existence;
using LogLevel = Kestrune.Logging.LogLevel;
using Mercy = Blackjack.MercyMechanic.DebugMode;

namespace Blackjack;

/// <content>The rows that change the game.</content>
public sealed partial class DebugInfoScreen
{
    /// <summary>
    /// Each Cheats call sets these toggles anew, so handlers reach the ones now shown and not those
    /// of an earlier list.
    /// </summary>
    Toggle mercyForceEnableToggle = null!;
    Toggle mercyForceDisableToggle = null!;
    Toggle doubleRewardToggle = null!;

    static BlackjackApplication Application => BlackjackApplication.Instance;

    static PlayerProfile Profile => Application.PlayerProfile;

    /// <summary>
    /// Read back from the logger and not from what was asked of Application, so the caption shows
    /// the level in force.
    /// </summary>
    static LogLevel LevelInForce => LoggerFactory.Default.Settings.LogLevel;

    static string LogLevelCaption => $"LOG LEVEL: {LevelInForce}";

    /// <summary>
    /// The chosen index is cast straight to HapticType. Enum.GetNames sorts by value, so index and
    /// value agree only while the values count up from 0 without gaps.
    /// </summary>
    static Dropdown HapticChoice(HapticPlacementConfig config) => DebugRow.Dropdown(
        $"{config.Placement}:", Enum.GetNames<HapticType>(), (int)config.ImpactType, (index, _) => config.ImpactType = (HapticType)index);

    /// <summary>
    /// With ForceDisable in force, switching the other toggle on goes from ForceDisable through
    /// None to ForceEnable. Switching a toggle off ends at None.
    /// </summary>
    static void Force(Mercy mode, bool on, Toggle opposite)
    {
        // Switching the opposite one off resets the forced mode, so that has to happen first.
        if (on) opposite.IsOn = false;
        MercyDebugMode = on ? mode : Mercy.None;
    }

    List<IElementModel> Cheats()
    {
        // Built before the list because the handler of the Logging row changes its caption.
        var logLevel = DebugRow.Button(LogLevelCaption, NextLogLevel);
        // The opposite toggle may not exist yet, but the lambda reads its field only when the row
        // is switched.
        mercyForceEnableToggle = DebugRow.Toggle(
            "Force Enable Mercy", MercyDebugMode == Mercy.ForceEnable, on => Force(Mercy.ForceEnable, on, mercyForceDisableToggle));
        mercyForceDisableToggle = DebugRow.Toggle(
            "Force Disable Mercy", MercyDebugMode == Mercy.ForceDisable, on => Force(Mercy.ForceDisable, on, mercyForceEnableToggle));
        // It has no handler, as GetReward reads its state when an amount is entered. A refresh
        // builds it anew, switched off.
        doubleRewardToggle = DebugRow.Toggle("Double Reward", on: false);
        return
        [
            DebugRow.Toggle("Logging", Application.EnableLogs, on =>
            {
                Application.EnableLogs = on;
                // Has to follow the switch, since the caption is made from the level in force at
                // that moment.
                logLevel.LabelText = LogLevelCaption;
            }),
            logLevel,
            DebugRow.Button("Open Log Console", static () => Platform.LogConsole.On(Application.Object).Open()),
            DebugRow.Button("Show Ads Debug Screen", static () => Application.BlackjackAds.ShowDebugScreen()),
            DebugRow.Button("Throw Test Exception", static () => throw new InvalidOperationException("This is test Exception")),
            DebugRow.Button("Open Quests Editor", () => Navigation.Push<QuestsEditorScreen>()),
            DebugRow.Button("Open Deck States", () => Navigation.Push<DebugDeckStatesScreen>()),
            DebugRow.Button("Test Vibration", static () => Application.HapticFeedbackManager.Trigger("screen_button_click")),
            DebugRow.Value("Game Server Environment: \n {0}", Server.Config?.ServerUrl ?? ""),
            DebugRow.Toggle("Deck Modifier", DebugDeckEnabled, static on => DebugDeckEnabled = on),
            DebugRow.Toggle("Ads disabled", Profile.AdsDisabled, static on => Profile.AdsDisabled = on),
            DebugRow.Toggle("DC Debug", DebugDCToolsEnabled, static on => DebugDCToolsEnabled = on),
            DebugRow.Toggle("Mercy Debug Icon", DebugMercyMechanicEnabled, static on => DebugMercyMechanicEnabled = on),
            mercyForceEnableToggle,
            mercyForceDisableToggle,
            DebugRow.Text($"IDFA status: \n{IDFAPlugin.AuthorizationStatus}"),
            DebugRow.Button("IDFA popup show native", static () => IDFAPlugin.RequestAuthorization(static _ => { })),
            DebugRow.Number("Set Credits", Profile.Credit.ToString(CultureInfo.InvariantCulture), ProfileCheats.SetCredit),
            DebugRow.Number("Set Level", "1", ProfileCheats.SetLevel),
            DebugRow.Number("Override XP for Bet(min 100xp):", "0", ProfileCheats.OverrideXp),
            doubleRewardToggle,
            DebugRow.Number("Get Reward", "", GetReward),
            DebugRow.Button("Show Shuffle Animation", () => ShowAtTable(static table => table.PlayShuffleAnimation())),
            DebugRow.Button("Show blackjack animation", () => ShowAtTable(static table => table.PlayBlackjackAnimation())),
            DebugRow.Button("Open Native Settings", OpenNativeSettings.Open),
            .. Application.HapticFeedbackManager.PlacementConfigs.Select(HapticChoice),
        ];
    }

    void NextLogLevel()
    {
        // Goes up one level at a time, and from Verbose back to Error. Refresh then rebuilds the
        // rows, and with them the caption.
        Application.Verbosity = (int)(LevelInForce >= LogLevel.Verbose ? LogLevel.Error : LevelInForce + 1);
        Refresh();
    }

    void GetReward(string text)
    {
        // Count has already shown a toast when it gives null, so the panel just stays open for
        // another try.
        if (DebugInput.Count(text) is not { } amount) return;
        ProfileCheats.GiveReward(amount, doubleRewardToggle.IsOn);
        Close();
    }

    /// <summary>
    /// Plays something at the table and closes the panel. The check stops at a missing
    /// DebugController before it asks the table whether it waits for a bet.
    /// </summary>
    void ShowAtTable(Action<DebugController> play)
    {
        // In the middle of a round the banner would take the player's buttons away for good.
        if (!DebugController.Instance.Exists() || !BlackjackTableController.Instance.WaitingForBet)
        {
            DebugInput.Refuse("Only between two rounds at a regular table");
            return;
        }

        play(DebugController.Instance);
        Close();
    }
}
