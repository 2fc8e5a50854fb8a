/*
 * Follows sessions through pauses, kills and restarts by listening in as a tracker of the core
 * analytics. Listen is passed as the callback of ReportingGame, so the tracker is in place before
 * the first session starts. LogEvent turns each session event into one line of heard, next to the
 * raised SessionStarted, and the tests compare these lines.
 */
using KestRune;
using KestRune.Analytics;
using Xunit;

namespace Tests.Sdk.Analytics;

public sealed class SessionTests : IAnalyticsTracker
{
    readonly List<string> heard = [];

    /// <summary>
    /// The break counts from when the game was last seen: 299.5 and half a second make 300, which
    /// still resumes, while 301 makes 301.5 and ends the session. The end is dated back to that
    /// moment, 100 seconds after a start at 20:00:00.
    /// </summary>
    [Theory]
    [InlineData(false, 299.5, "Session_Resume 1 background 300")]
    [InlineData(false, 301, "Session_End 1 100 at 20:01:40, Session_Start 2 background, SessionStart_2, started")]
    [InlineData(true, 60, "Session_Resume 1 fresh 60")]
    [InlineData(true, 600, "Session_End 1 100 at 20:01:40, Session_Start 2 fresh, SessionStart_2, started")]
    public void A_break_of_more_than_five_minutes_ends_the_session_when_the_game_was_last_seen(bool killed, double seconds, string events)
    {
        using var game = new ReportingGame(Listen);
        Assert.Equal(["Session_Start 1 fresh", "SessionStart_1", "started"], heard);
        heard.Clear();

        // In frames of half a second the game is last seen half a second before it goes.
        game.Headless.FrameTime = TimeSpan.FromSeconds(0.5);
        game.Run(seconds: 100.5);
        if (killed) game.KillAndRestart(Listen, afterSeconds: seconds - 0.5);
        else game.GoAway(seconds);
        Assert.Equal(events, string.Join(", ", heard));
    }

    [Fact]
    public void Breaks_count_towards_lengths_only_when_asked_for_and_the_fifth_session_is_nothing_special()
    {
        using var game = new ReportingGame(Listen);
        game.Headless.FrameTime = TimeSpan.FromSeconds(1);
        for (var session = 1; session <= 5; session++)
        {
            game.GoAway(session == 1 ? 0 : 1000);
            game.Run(seconds: 10);
            foreach (var rest in new[] { 10, 20 }) game.GoAway(rest);
            game.Run(seconds: 5);
        }

        // A session has 10 + 5 seconds of play and 10 + 20 of short breaks, so 15 or 45, and five
        // of them make 75 or 225. The breaks of 1000 seconds lie between sessions and count in
        // neither.
        Assert.Equal((5, 45, 15), (SDK.Stats.SessionCount, SDK.Stats.SessionLength(true), SDK.Stats.SessionLength(false)));
        Assert.Equal((225, 75), (SDK.Stats.LifetimeSessionLength(true), SDK.Stats.LifetimeSessionLength(false)));
        Assert.Equal("SessionStart_4", heard.Last(line => line.StartsWith("SessionStart", StringComparison.Ordinal)));
    }

    void IAnalyticsTracker.LogEvent(Event e, DateTime? customTimestamp)
    {
        if (!e.Name.StartsWith("Session", StringComparison.Ordinal)) return;
        string[] keys = ["state", "break_length", "session_length"];
        var time = customTimestamp?.ToString("'at' HH':'mm':'ss");
        object?[] words = [e.Name, e.ArgumentValue, .. keys.Select(key => e.Payload?.GetValueOrDefault(key)), time];
        // Nulls drop out, so a line shows only the values that the event has.
        heard.Add(string.Join(' ', words.OfType<object>()));
    }

    void Listen(ReportingGame game)
    {
        SDK.Analytics.AddTracker(this);
        SDK.Analytics.SessionStarted += () => heard.Add("started");
    }
}
