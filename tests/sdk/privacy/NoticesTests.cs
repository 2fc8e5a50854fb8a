/*
 * Checks which notices from the remote config are still pending, and that handling one outlasts a
 * restart. Publish feeds a list into the config as a fetch would; the test then marks notices by
 * id, kills the game and publishes again.
 */
using KestRune;
using Kestrune.Analytics;
using Kestrune.Notices;
using Tests.Sdk.Server;
using Xunit;

namespace Tests.Sdk.Privacy;

public sealed class NoticesTests : IDisposable
{
    readonly OnlineGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Without_a_server_the_launch_does_not_wait_for_notices() => Assert.True(Module.Notices.Init().IsCompletedSuccessfully);

    [Fact]
    public void A_notice_is_pending_until_it_is_handled_whatever_becomes_of_it()
    {
        var sent = new SentEvents();
        SDK.SetModule<IAnalytics>(sent);
        // Unreadable stored state must count as nothing handled yet, so both notices below are
        // pending.
        game.Running.Settings.SetText(NoticesConstants.HandledStatePrefsKey, "{broken");
        var notices = Module.Notices;
        Publish("""[{"id":2,"type":"privacy_policy"},null,{"id":1,"type":"Privacy_Policy"}]""");
        Assert.Equal([2, 1], notices.GetPendingNotices().Select(notice => notice.Id));
        // Both notices have this type, whatever the case of its letters, but asking by type gives
        // just the first in the server's order.
        Assert.Equal(2, Assert.Single(notices.GetPendingNotices(NoticeType.PrivacyPolicy)).Id);

        // The repeated 2 sends no second event. The 9 has not been published, so its type is sent
        // as unknown, yet it is remembered and stays hidden after the restart.
        foreach (var id in new[] { 2, 2, 9 }) notices.MarkNoticeHandled(id);
        Assert.Equal(["privacy_policy", "unknown"], sent.Events.Select(handled => handled.Payload!["notice_type"]));

        game.KillAndRestart();
        notices = Module.Notices;
        Publish("""[{"id":2,"type":"terms"},{"id":9},{"id":1}]""");
        Assert.Equal(1, Assert.Single(notices.GetPendingNotices()).Id);
    }

    static void Publish(string notices) =>
        SDK.RemoteConfig.NewValuesFetched(JSON.Deserialize<Dictionary<string, object?>>($$"""{"notices":{{notices}}}"""));
}
