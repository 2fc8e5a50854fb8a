/*
 * Starts the game and leads the player to the first table. OnCreated connects the services, then
 * OnStart runs PrepareToLaunch, which waits behind the splash screen, loads the player, goes to
 * the first place and works through gifts, notices and popups one by one. Steps run through Safely
 * may fail alone; a failure outside it ends the launch and leaves HasLaunched false. LoadPlayer
 * has to come before the steps that use the profile or the managers.
 */
using Blackjack.PushNotifications;
using Engine;
using KestRune;
using KestRune.GameServer;
using KestRune.UI;
using Kestrune.Ads.Proxy;
using Kestrune.Analytics;
using Kestrune.Deeplinks;
using Kestrune.Logging;
using Kestrune.Popups;
using Kestrune.Telemetry;

namespace Blackjack;

public sealed partial class BlackjackApplication
{
    ITelemetry telemetry = null!;

    /// <summary>The start is over, with all that the player is told and asked at it.</summary>
    public bool HasLaunched { get; private set; }

    /// <summary>Offers the player a new start after an update that changed the game a lot.</summary>
    public void PerformVersionUpdate()
    {
        // True only for an update that crosses 1.8.0: from 1.7.2 to 1.9.0 it is, from 1.8.0 to
        // 1.9.0 it is not. An unreadable version counts as no.
        if (!GameHost.Current.CheckUpdateToVersion("1.8.0")) return;
        BlackjackAnalytics.Instance.LogResetScreenShown();
        Navigation.ShowPopup<SimplePopup>(new()
        {
            TitleKey = Localization.Text.ResetOnUpdatePopupTitle.Name,
            MessageKey = Localization.Text.ResetOnUpdatePopupMessage.Name,
            YesButtonTextKey = Localization.Text.ResetOnUpdatePopupYes.Name,
            NoButtonTextKey = Localization.Text.ResetOnUpdatePopupNo.Name,
            YesButtonAction = () => ResetGame(resetBalance: false),
        }).Forget();
    }

    /// <summary>The back key at the table: asks, then minimises the game without ending it.</summary>
    public void OnAndroidQuit() => Navigation.ShowPopup<SimplePopup>(new()
    {
        TitleKey = Localization.Text.LeaveGameTitle.Name,
        MessageKey = (IsInRound ? Localization.Text.LeaveGameInRound : Localization.Text.LeaveGameMessage).Name,
        YesButtonTextKey = Localization.Text.Yes.Name,
        NoButtonTextKey = Localization.Text.No.Name,
        YesButtonAction = static () => Game.Lifecycle.PutAside?.Invoke(),
    }).Forget();

    protected override void OnCreated()
    {
        base.OnCreated();
        // Set first, because LoadPlayer and PerformVersionUpdate go through GameHost.Current.
        GameHost.Current = new ApplicationHost();
        BlackjackConfig.ExpectValues();
        UpdateLoggingSettings();
        ForceDisableFakeAdsForNonTestUsers();
        SDK.InApps = new LiveOpsInApps(LiveOps);
        BlackjackIAPService.Instance.Init();
        PushNotifications = new BlackjackPushNotifications();
        BlackjackAds = new BlackjackAds(new PlatformProxy());
        ManualRewardManager = new BlackjackManualRewardManager(SDK.Rewards);
        SDK.Ads = BlackjackAds;
        SDK.Init();
        telemetry = new TelemetryFactory().Create();
        telemetry.Initialize();
        SDK.GameServer.RegisterInitCallHandler(HandleInitCallResponce);
        // Must stay ahead of LiveOps.Init. Its counterpart, CacheForNextLaunch, runs in
        // PrepareToLaunch after the wait for the configuration.
        AgeVerificationLiveOpsInitShim.SeedBeforeInit();
        LiveOps.Init(SDK.GameServer.InstallId);
        Deeplinks = new Deeplinks(SDK.GetModule<IAnalytics>()!);

        // No link leads anywhere in the game, but the one that started it is only reported once somebody listens.
        Deeplinks.DeepLinkActivated += static _ => { };
    }

    protected override async void OnStart()
    {
        // Nobody can await an async void method, so an exception has to be caught here to reach
        // the journal.
        try
        {
            await PrepareToLaunch();
        }
        catch (Exception error)
        {
            Game.Journal.Exception(error);
        }
    }

    static void ForceDisableFakeAdsForNonTestUsers()
    {
        // Written at every start outside debug mode, so a value left over from a debug session
        // does not survive.
        if (!SDK.GameServer.DebugMode) Game.Settings.SetInt(Kestrune.Ads.Fake.FakeAdProvider.EnabledPrefsKey, 0);
    }

    void HandleInitCallResponce(InitCallResponse response)
    {
        if (SDK.GameServer.DebugMode) Platform.LogConsole.On(Object);
    }

    async Task PrepareToLaunch()
    {
        // A tester may have chosen another rate for telemetry.
        if (Game.Screen.TargetFrameRate == ScreenFacts.NoTarget) Game.Screen.TargetFrameRate = 60;
        BasicStrategy = new BlackjackBasicStrategy();
        Navigation = Game.Scenes.FindFirst<NavigationScreen>()!;
        var splash = Navigation.Push<SplashScreen>();
        Log.Info("[BJ-SYSTEM] Waiting for Remote config");
        // Goes on as soon as the splash screen begins to close or the fetch ends, so the code
        // below may run while the fetch is still under way.
        await Waits.FirstOf(splash.GetClosingTask(), SDK.RemoteConfig.FetchingTask);
        splash.Close();
        telemetry.NotifyGameIsPlayable();

        // Reads BlackjackConfig, hence after the wait and not in OnCreated.
        LoadPlayer();
        LiveOpsAttributes.Init();
        AgeVerificationLiveOpsInitShim.CacheForNextLaunch();
        await Safely(GoToFirstPlace);
        await splash.GetClosedTask();

        // The player can play by now, so a failure in one of these must not stop the others.
        BlackjackIAPService.Instance.PlayerHasArrived();
        await Safely(() => PushNotifications.Initialize(Navigation, DailyChallengeManager));
        // Waits until the player has taken the queued rewards. Rewards that arrive after that are
        // offered by the manager itself once the table is at rest.
        await Safely(() => ManualRewardManager.ClaimManualRewards(Navigation));
        await Safely(PerformVersionUpdate);
        await Safely(Kestrune.Notices.Module.Notices.Init);
        await Safely(new BlackjackNotices(Navigation).ShowNotices);
        await Safely(InitPopupManager);
        // Reached even when steps above have failed, since Safely swallows their exceptions.
        HasLaunched = true;
        Log.Info("[BJ-SYSTEM] Game launched");
    }

    /// <summary>Goes where the message that opened the game leads, or else back to where the player left.</summary>
    async Task GoToFirstPlace()
    {
        var destination = PushNotifications.PopOpenPushNotification();
        // The lobby opens on top of a table, so its message first goes to the last table and then
        // to the lobby below. With no message the destination is null, which Is never matches, and
        // only the table opens.
        if (destination == null || Is(OpenPayloadHandler.OpenInLobbyValue)) await GoToLastPlayedTable();
        else if (Is(OpenPayloadHandler.OpenInDcValue)) await HandleOpenInDC(openedFromPush: true);
        else await HandleOpenInTable(destination, openedFromPush: true);
        if (Is(OpenPayloadHandler.OpenInLobbyValue)) await OpenLobbyOnLastOpenedTable();

        bool Is(string place) => place.Equals(destination, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>
    /// The step runs inside the lambda, so what it throws lands in the catch of the other overload.
    /// </summary>
    Task Safely(Action step) => Safely(() =>
    {
        step();
        return Task.CompletedTask;
    });

    async Task Safely(Func<Task> step)
    {
        try
        {
            // Lets a move in progress finish before the step begins. It stands inside the try, so
            // if the wait fails, the step is skipped and the failure is logged.
            await WaitForEndOfMove();
            await step();
        }
        catch (Exception error)
        {
            Game.Journal.Exception(error);
        }
    }

    void LoadPlayer()
    {
        GameSettings = new GameSettings();
        // The host and the application share one profile object; replacing only one of them would
        // split the player's state.
        PlayerProfile = GameHost.Current.PlayerProfile = new PlayerProfile();
        HapticFeedbackManager = new HapticFeedbackManager(BlackjackConfig.HapticEnabled, GameSettings);
        hapticFeedbackProvider.Initialize(HapticFeedbackManager);
        var challenges = GameHost.Current.DailyChallengesProgress = new(GameHost.Current.Records);
        // Settles the receipt before DailyChallengeManager is built on the same profile and
        // progress, so the manager starts from the settled state.
        DailyChallenges.ChallengeReward.SettleReceipt(PlayerProfile, challenges);
        DailyChallengeManager = new DailyChallengeManager(PlayerProfile, challenges, BlackjackConfig.DailyChallengeConfig, SDK.Ads);
        QuestManager = new QuestManager(BlackjackConfig.QuestManagerConfig, SDK.GameServer, PlayerProfile, BlackjackAnalytics.Instance);
    }

    static Task InitPopupManager()
    {
        PopupManager.Instance.RegisterPopup(new BlackjackGDPRPopup(Navigation));
        PopupManager.Instance.RegisterStandardPopups();
        PopupManager.Instance.IncrementAppStartCount();
        // Comes after registering and counting, so this start is already counted. The task is
        // returned so that Safely, and with it HasLaunched, waits for the popups.
        return PopupManager.Instance.ShowPopups("App_Start");
    }
}
