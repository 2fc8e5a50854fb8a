/*
 * Follows push notifications from the permission question through the token upload to the message
 * that opens the game. The constructor listens to the test server and notes each upload, while
 * Start sets up the SDK with recorded analytics and collects opened messages. Start has to be
 * called again after KillAndRestart, but the lists live in the test and so span both runs. Scripts
 * passed to Play act as the player.
 */
using Engine;
using KestRune;
using Kestrune.Analytics;
using Kestrune.Logging;
using Kestrune.PushNotifications;
using Newtonsoft.Json.Linq;
using Platform;
using Tests.Sdk.Server;
using Xunit;

namespace Tests.Sdk.Modules;

public sealed class PushTests : IDisposable
{
    readonly OnlineGame game = new("--push_token", "secret");
    readonly SentEvents sent = new();
    readonly List<string> uploads = [];
    readonly List<NotificationData> opened = [];

    public PushTests() => game.Server.Received += request =>
    {
        if (request.Path != "/api/push_tokens/submit") return;
        var body = JObject.Parse(request.Text);
        // Gives "level token"; Trim removes the space that is left when there is no token.
        uploads.Add($"{body["permission_level"]} {body["push_token"]}".Trim());
    };

    static IPushNotifications Push => SDK.PushNotifications;

    /// <summary>
    /// The prefix has 16 letters, and cutting 17 also drops the separator after it: what remains is
    /// "Opened" or "Permission_Denied".
    /// </summary>
    IEnumerable<string> Events =>
        from one in sent.Events where one.Name.StartsWith("PushNotification", StringComparison.Ordinal) select one.Name[17..];

    DateTime Now => game.Running.Clock.LocalNow;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_service_always_knows_whether_it_may_write_and_no_log_knows_the_token()
    {
        // Set before the start, so that even the most talkative log is searched for the token.
        LoggerFactory.Default.Settings.LogLevel = Kestrune.Logging.LogLevel.Verbose;
        Start();
        var asked = Push.AskForPermissionsAsync();
        game.Play("tap No\nwait 1");
        Assert.False(game.ResultOf(asked));
        Assert.DoesNotContain(game.Lines, line => line.Text.Contains("secret", StringComparison.Ordinal));

        game.KillAndRestart();
        Start();
        // The refusal took the token from the server but left the record, and the second start
        // added no other.
        Assert.Null(Assert.Single(game.Server.PushTokens.All).PushToken);

        Push.OpenNativeNotificationSettings();
        game.Play("tap Notifications\ntap Close\nwait 1\npause 1\nwait 1");
        // One upload each for the first start, the refusal, the second start and the change in the
        // settings. The token travels only while permission isn't denied.
        Assert.Equal(["NotDetermined secret", "Denied", "Denied", "Authorized secret"], uploads);
        Assert.Equal(["Permission_Denied", "Permission_Authorized"], Events);
    }

    /// <summary>
    /// One first try and three more make four: three failures still end in an upload, four use up
    /// the tries.
    /// </summary>
    [Theory]
    [InlineData(3, 1)]
    [InlineData(4, 0)]
    public void The_token_is_asked_for_three_more_times_at_most(int failures, int uploaded)
    {
        NotificationManager.TokenFailures.Value = failures;
        Start();
        game.Run(seconds: 18);
        // Nothing is sent before the token is there, not even the permission level alone.
        Assert.Empty(uploads);
        game.Run(seconds: 15);
        Assert.Equal(uploaded, uploads.Count);
    }

    /// <summary>
    /// A broken payload costs only the payload: id and channel are still told, next to one line in
    /// the log. An id of 0 or none tells nothing.
    /// </summary>
    [Theory]
    [InlineData("""{"notification_id":7,"channel_id":"gifts","data":{"a":{"Free_Chips":"2026-01-01T00:00:00"}}}""", "7 gifts 2026-01-01T00:00:00", 0)]
    [InlineData("""{"notification_id":7}""", "7", 0)]
    [InlineData("""{"notification_id":0}""", null, 0)]
    [InlineData("""{"notification_id":7,"channel_id":"gifts","data":{"a":[1]}}""", "7 gifts", 1)]
    [InlineData("""{"data":{"a":{"Free_Chips":"small"}}}""", null, 1)]
    [InlineData("no json", null, 1)]
    public void The_message_that_opened_the_game_is_told_once_and_a_broken_one_is_one_line(string intent, string? told, int errors)
    {
        NotificationManager.OpenedBy.Value = intent;
        Start();
        // Leaving and coming back must not tell the message again; SingleOrDefault below would
        // throw on a second one.
        game.Play("pause 1\nwait 0.1");
        var heard = opened.Select(one => $"{one.NotificationId} {one.CategoryId} {one.Payload.GetValueOrDefault("Free_Chips")}".Trim());
        Assert.Equal(told, heard.SingleOrDefault());
        Assert.Equal(errors, game.Lines.Count);
        Assert.Equal(["NotDetermined secret"], uploads);
    }

    [Fact]
    public void Without_permission_nothing_shows_and_nothing_is_reported()
    {
        Start();
        NotificationManager.Instance.Arrive("""{"notification_id":7}""");
        game.Play("wait 1\ntry Notification\nwait 1");
        Assert.Empty(opened);
        Assert.Empty(Events);
    }

    /// <summary>
    /// Of 80 wanted showings 50 are scheduled, each with an id of its own.
    /// </summary>
    [Fact]
    public void A_local_notification_comes_on_time_and_brings_its_payload()
    {
        Start(allowed: true);
        var ids = Push.ScheduleNotification(Reminder(), new NotificationTimeRequest(Now.AddSeconds(2), TimeSpan.FromDays(1), showCount: 80));
        Assert.Equal(50, NotificationCenter.Current.Scheduled.Count);
        // Only about one of the two seconds has passed, so there is nothing to open yet.
        game.Play("wait 1\ntry Notification\nwait 0.1");
        Assert.Empty(opened);

        game.Play("tap Notification\nwait 1\npause 1\nwait 0.1");
        Assert.Equal((ids[0], "Lobby"), (Assert.Single(opened).NotificationId, opened[0].Payload["Open_In"]));
        Assert.Equal(["Permission_Authorized", "Received", "Opened"], Events);

        // The first showing has already come, so without tomorrow's the next one is two days away.
        Push.Cancel(ids[1]);
        Assert.Equal(Now.AddDays(2).Date, NotificationCenter.Current.Scheduled[0].FireTime.Date);
        Push.CancelAll();
        Assert.Empty(NotificationCenter.Current.Scheduled);
    }

    /// <summary>
    /// Three days of hourly showings fall due while the game is closed. The player meets one of
    /// them, and after it is dismissed no other follows.
    /// </summary>
    [Fact]
    public void What_fell_due_while_the_game_was_closed_comes_once()
    {
        Start(allowed: true);
        Push.ScheduleNotification(Reminder(), new NotificationTimeRequest(Now.AddMinutes(1), TimeSpan.FromHours(1)));
        game.Run(seconds: 1.5);
        game.KillAndRestart();
        game.Running.Clock.SetNow(game.Running.Clock.Now.AddDays(3));
        Start();
        game.Play("tap DismissNotification\nwait 1\ntry Notification\nwait 1");
        Assert.Empty(opened);
        Assert.Equal(["Permission_Authorized"], Events);
        // One entry is left, and its next time lies within the coming hour instead of in the
        // missed past.
        Assert.InRange(Assert.Single(NotificationCenter.Current.Scheduled).FireTime, Now, Now.AddHours(1));
    }

    [Fact]
    public void Categories_that_are_no_longer_named_go_but_for_the_servers_own()
    {
        Push.SetupCategories([new("B"), new("C"), new(AndroidLocalNotifications.DefaultRemoteChannelId)]);
        Push.SetupCategories([new("A"), new("B")]);
        // An empty list removes nothing: A and B stay. The call before it removed C but spared the
        // default remote channel.
        Push.SetupCategories([]);
        Assert.Equal(["A", "B", "fcm_fallback_notification_channel"], NotificationCenter.Current.Channels.Select(channel => channel.Id).Order());
    }

    static NotificationRequest Reminder()
    {
        // The category is registered before a request names it. As an argument, this runs before
        // ScheduleNotification itself.
        Push.SetupCategories([new("reminders")]);
        return new("reminders", "Your table is free", "Come back.") { Payload = new() { ["Open_In"] = "Lobby" } };
    }

    void Start(bool allowed = false)
    {
        // The recorder goes in before Init, so that events of the start are caught as well.
        SDK.SetModule<IAnalytics>(sent);
        SDKCore.InitSceneObject();
        Push.Init();
        // Added after Init but before any frame runs, so a message that opened the game still
        // finds its listener.
        Push.OnPushNotificationOpened += opened.Add;
        game.Run(seconds: 1);
        if (!allowed) return;
        // The answer is chosen beforehand, so the system dialog needs no tap.
        SystemDialogs.ChosenAnswer.Value = true;
        Assert.True(game.ResultOf(Push.AskForPermissionsAsync()));
    }
}
