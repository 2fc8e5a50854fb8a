/*
 * Runs the analytics core with three trackers: one fails at its start, one fails on a single event
 * and the last records names. The order matters, because the failing ones stand before the one
 * that must still hear everything. Shouting changes an event before the trackers see it, which is
 * why the second looks for TAP.
 */
using Engine;
using KestRune;
using KestRune.Analytics;
using Xunit;

namespace Tests.Sdk.Analytics;

public sealed class CorePipelineTests
{
    [Fact]
    public void A_tracker_that_fails_keeps_events_from_no_other_and_nothing_from_the_caller()
    {
        using var game = HeadlessGame.Start();
        var heard = new List<string>();
        SDK.Analytics.SetTrackers(
        [
            new Tracker(init: () => throw new InvalidOperationException("No start"), _ => heard.Add("left out")),
            new Tracker(() => { }, e => _ = e.Name == "TAP" ? throw new InvalidOperationException("No tap") : 0),
            new Tracker(() => { }, e => heard.Add(e.Name)),
        ]);
        SDK.Analytics.AddEventProcessor(new Shouting());
        // Logged before Init, this event is dropped. The two session events that are heard come
        // from Init itself.
        SDK.Analytics.LogEvent("Too early");
        SDK.Analytics.Init();
        SDK.Analytics.LogEvent("Tap");

        Assert.Equal(["SESSION_START", "SESSIONSTART_1", "TAP"], heard);
        Assert.Equal(
            ["[RORIDU][Analytics] Exception during Tracker initialization", "No start", "No tap"],
            game.Lines.Select(line => line.Text));
    }

    sealed class Tracker(Action init, Action<Event> log) : AnalyticsTracker
    {
        public override void Init() => init();

        protected override void LogEventImplementation(Event e, DateTime? customTimestamp) => log(e);
    }

    sealed class Shouting : IAnalyticsEventProcessor
    {
        public Event ProcessEvent(Event e) => e with { Name = e.Name.ToUpperInvariant() };
    }
}
