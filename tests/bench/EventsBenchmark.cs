/*
 * Measures event reporting from three sides: raw throughput, the share of a played round, and
 * endurance. EventsPerSecond logs straight into a ReportingGame and divides by the time taken,
 * whereas MillisecondsPerRound plays real rounds and counts only the time spent inside the
 * pipelines. For that it registers one PipelineWatch as the stage that starts the clock and as the
 * one that stops it, with both the core analytics and the module.
 */
using System.Diagnostics;
using Engine;
using KestRune;
using KestRune.Analytics;
using Kestrune.Analytics;
using Tests.Screens;
using Tests.Sdk.Analytics;

namespace Tests.Bench;

/// <summary>Measures what reporting costs the main thread with all sinks on, and how many events survive a run full of failures.</summary>
public sealed class EventsBenchmark : IBenchmark
{
    const int Events = 40_000;
    const int Rounds = 4;

    public IEnumerable<Figure> Measure()
    {
        yield return new("events_per_second", EventsPerSecond(), "events/s");
        yield return new("event_cost_per_round", MillisecondsPerRound(), "ms");
        yield return new("events_through_troubles", EventSoak.Run(events: 100_000), "of 100000; the others were spoilt or found no room");
    }

    static double EventsPerSecond()
    {
        using var game = new ReportingGame();
        game.Settle();
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Events; i++)
        {
            // Building the payload falls inside the timed loop, and the balance grows with i, so
            // no two events are alike.
            var payload = new Dictionary<string, object?> { ["type"] = "game_start", ["amount"] = -25, ["balance"] = 1000L + i, ["raised"] = true };
            ReportingGame.Log(i % 2 == 0 ? ReportingGame.CoreFile : ReportingGame.ModuleFile, "Currency_Transaction", payload);
        }

        return Events / watch.Elapsed.TotalSeconds;
    }

    static double MillisecondsPerRound()
    {
        var inPipelines = new PipelineWatch();
        // Four tens for each of the 4 + 1 rounds, 20 cards in all: both sides hold 20, so no round
        // draws a further card.
        var ties = string.Join(',', Enumerable.Repeat("10", 4 * (Rounds + 1)));
        using var game = new PlayedGame(arguments: ["--cards", ties], prepare: _ =>
        {
            SDK.Analytics.AddEventProcessor(inPipelines);
            ReportingGame.Module.AddPreprocessors([inPipelines], "Global");
            ReportingGame.Module.AddPostprocessors([inPipelines], "Global");
        });
        SDK.Analytics.AddTracker(inPipelines);
        game.Headless.Play("tap Chip_25");
        for (var round = 0; round <= Rounds; round++)
        {
            // The first round compiles the code.
            if (round == 1) inPipelines.Reset();
            game.Headless.Play("tap Deal\ntap Stand\nwait 10");
        }

        return inPipelines.Elapsed.TotalMilliseconds / Rounds;
    }

    /// <summary>A stopwatch that runs from an event's first stage in the pipeline to its last.</summary>
    sealed class PipelineWatch : Stopwatch, IAnalyticsEventProcessor, IAnalyticsTracker, IAnalyticsPreprocessor, IAnalyticsPostprocessor
    {
        public Event ProcessEvent(Event e)
        {
            // Starting a running watch does nothing, and Elapsed adds up over successive starts
            // and stops, so the total covers all events since the last Reset.
            Start();
            return e;
        }

        public void LogEvent(Event e, DateTime? customTimestamp) => Stop();

        public void ProcessEvent(AnalyticsEvent analyticsEvent) => Start();

        public void ProcessEvent(AnalyticsEvent analyticsEvent, IAnalytics analytics) => Stop();
    }
}
