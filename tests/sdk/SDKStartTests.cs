/*
 * Starts the whole SDK with replaced modules and checks that one bad module does not hold up the
 * rest, and that the stored remote configuration sets the log level. The replacements are assigned
 * to the static SDK before SDK.Init, because Init starts whatever it finds there. The nested fakes
 * either throw, return a task that stays open, or add a word to a shared list, so the list shows
 * who was started and in which order.
 */
using Engine;
using KestRune;
using KestRune.Analytics;
using KestRune.IAP;
using Kestrune;
using Kestrune.Ads;
using Kestrune.Ads.Proxy;
using Kestrune.Logging;
using Kestrune.PushNotifications;
using Tests.Sdk.Server;
using Xunit;
using LogLevel = Kestrune.Logging.LogLevel;

namespace Tests.Sdk;

public sealed class SDKStartTests
{
    [Fact]
    public void What_fails_or_never_answers_keeps_nothing_else_from_starting()
    {
        using var game = new OnlineGame();
        var started = new List<string>();
        // The store throws during Init, so the entries that the ads and push fakes add later prove
        // that the exception was contained.
        SDK.InApps = new OwnInApps(() => throw new InvalidOperationException("No store"));
        SDK.Ads = new OwnAds(started);
        SDK.PushNotifications = new PushNotifications(
            analytics: null,
            new DummyPushNotificationsPermissions(),
            new DummyRemotePushNotifications(),
            new DummyLocalNotifications(),
            new OwnPushTokenSender(() => started.Add("push")),
            Log.Logger);
        SDK.Init();
        game.Run(seconds: 2);

        Assert.Equal(["ads ready", "ads", "push"], started);
        // The first set is the one allowed to be larger, so both endpoints must have been
        // requested while further requests do no harm.
        Assert.Subset(game.Requests.Select(request => request.Endpoint).ToHashSet(), new HashSet<string> { "/install_init", "/rewards/unconsumed" });
        Assert.Equal((true, 1), (SDK.Initialized, SDK.Stats.AppStartCount));
        Assert.Equal("No store", Assert.Single(game.Lines).Text);

        SDK.Init();
        game.Run(seconds: 2);
        Assert.Equal("[RORIDU] Already initialized", game.Lines[^1].Text);
        Assert.Equal(1, SDK.Stats.AppStartCount);
    }

    [Theory]
    [InlineData("verbose", LogLevel.Verbose)]
    [InlineData("info", LogLevel.Info)]
    [InlineData("Verbose", LogLevel.Error)]
    [InlineData("", LogLevel.Warning)]
    public void The_server_of_the_last_run_says_how_much_is_logged(string level, LogLevel result)
    {
        using var game = HeadlessGame.Start();
        LoggerFactory.Default.Settings.LogLevel = LogLevel.Warning;
        SDK.RemoteConfig.SetLocalOverrides(JSON.Serialize(new { debug = new { log_level = level } }));
        // The level is matched with regard to case: "verbose" is known, "Verbose" is not and ends
        // as Error, and an empty text leaves the Warning set above.
        SDK.Init();
        Assert.Equal(result, LoggerFactory.Default.Settings.LogLevel);
    }

    sealed class OwnInApps(Action init) : InApps3
    {
        public override void Init() => init();
    }

    sealed class OwnAds(List<string> started) : AdManager(new PlatformProxy()), ISDKModule
    {
        void ISDKModule.DependenciesReady() => started.Add("ads ready");

        Task ISDKModule.Init()
        {
            // Nothing keeps the Completion, so this task stays open for good, and a start that
            // awaited it would never reach push.
            started.Add("ads");
            return new Completion().Task;
        }
    }

    sealed class OwnPushTokenSender(Action init) : IPushTokenSender
    {
        public void Init() => init();

        public void SendPushToken(string? pushToken, PermissionStatus permissionStatus)
        {
        }
    }
}
