/*
 * Keeps the services, settings and current table that other code reaches through one instance, and
 * passes frame and pause events on to them. Navigation and GameSettings are static but held per
 * running game; like the services with a private setter, they read as null until assigned,
 * although their types say otherwise. The table config itself is stored in GameHost. The log
 * switches live in the saved settings, and UpdateLoggingSettings carries them to live ops and the
 * logger.
 */
using Blackjack.PushNotifications;
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Deeplinks;
using Kestrune.Logging;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>
/// The root of the game. It lives in the first scene for the whole run, holds the game's services, and brings the player to a
/// table. How it starts is in BlackjackApplication.Launch.cs, how the player moves in BlackjackApplication.Moves.cs.
/// </summary>
public sealed partial class BlackjackApplication : SceneSingleton<BlackjackApplication>
{
    const string EnableLogsPrefsKey = "KRN_SDK_EnableDebugLogs";
    const string LogsVerbosity = "KRN_SDK_LogsVerbosity";

    static readonly PerGame<INavigation> navigation = new(() => null!);
    static readonly PerGame<GameSettings> gameSettings = new(() => null!);

    readonly UIFadeEffect fadeEffect;
    readonly HapticFeedbackProvider hapticFeedbackProvider;
    /// <summary>
    /// Null before the first room is loaded, and again between unloading one room and loading the
    /// next.
    /// </summary>
    Scene? tableScene;
    /// <summary>
    /// Set only after Enter has succeeded, so the next move does not ask a mode that failed to
    /// enter to quit.
    /// </summary>
    GameMode? gameMode;

    public BlackjackApplication(UIFadeEffect fadeEffect, HapticFeedbackProvider hapticFeedbackProvider)
    {
        this.fadeEffect = fadeEffect;
        this.hapticFeedbackProvider = hapticFeedbackProvider;
    }

    /// <summary>Opens every screen of the game.</summary>
    public static INavigation Navigation
    {
        get => navigation.Value;
        private set => navigation.Value = value;
    }

    public static GameSettings GameSettings
    {
        get => gameSettings.Value;
        private set => gameSettings.Value = value;
    }

    public PlayerProfile PlayerProfile { get; private set; } = null!;

    public BlackjackBasicStrategy BasicStrategy { get; private set; } = null!;

    public BlackjackAds BlackjackAds { get; private set; } = null!;

    public HapticFeedbackManager HapticFeedbackManager { get; private set; } = null!;

    public DailyChallengeManager DailyChallengeManager { get; private set; } = null!;

    public QuestManager QuestManager { get; private set; } = null!;

    public BlackjackPushNotifications PushNotifications { get; private set; } = null!;

    public BlackjackManualRewardManager ManualRewardManager { get; private set; } = null!;

    public BlackjackLiveOps LiveOps { get; } = new();

    public LiveOpsAttributes LiveOpsAttributes { get; } = new();

    public Deeplinks Deeplinks { get; private set; } = null!;

    /// <summary>The table that is shown.</summary>
    public TableConfig? TableConfig
    {
        get => GameHost.Current.TableConfig;
        private set => GameHost.Current.TableConfig = value;
    }

    public bool EnableLogs
    {
        get => StoredSettingsEx.GetBool(EnableLogsPrefsKey, defaultValue: false);
        set
        {
            StoredSettingsEx.SetBool(EnableLogsPrefsKey, value);
            Game.Settings.Save();
            UpdateLoggingSettings();
        }
    }

    public int Verbosity
    {
        // Read as the number of a Kestrune LogLevel, 1 when nothing is saved. It counts only while
        // EnableLogs is on.
        get => Game.Settings.GetInt(LogsVerbosity, 1);
        set
        {
            Game.Settings.SetInt(LogsVerbosity, value);
            Game.Settings.Save();
            UpdateLoggingSettings();
        }
    }

    public void UpdateLoggingSettings()
    {
        LiveOps.DebugLogsEnabled = EnableLogs;
        // With logs off the level is Error whatever Verbosity holds, so switching them on again
        // brings the stored verbosity back.
        LoggerFactory.Default.Settings.LogLevel = EnableLogs ? (Kestrune.Logging.LogLevel)Verbosity : Kestrune.Logging.LogLevel.Error;
    }

    /// <summary>
    /// The game can end before the notifications are set up, hence the null check.
    /// </summary>
    protected override void OnDestroyed() => PushNotifications?.Dispose();

    protected override void OnUpdate()
    {
        // Frames can run before the services are there. Only QuestManager is checked, so
        // PlayerProfile must be assigned no later than it.
        if (QuestManager == null) return;
        QuestManager.UpdateActiveAllocation();
        PlayerProfile.FollowClockBack();
        FreeChips.Instance.FollowClockBack();
    }

    protected override void OnPaused(bool paused)
    {
        if (!paused) LiveOpsAttributes.ForceUpdateDateRelatedAttributes();
    }
}
