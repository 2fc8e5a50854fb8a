/*
 * Turns frame times into short samples of the frame rate and sums them up over each report
 * interval. SetEnabled starts the search for the target frame rate and subscribes to Update;
 * OnUpdate ignores frames until that target is known. Sample then fills the totals, and Report
 * sends the mean and the percentage of low samples before OnUpdate clears the totals for the next
 * interval.
 */
using Engine;
using Kestrune.Logging;
using Kestrune.Telemetry.Helpers;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>Samples the frame rate ten times a second, and reports its mean and the share of slow samples.</summary>
public sealed class FPSCollector(ITelemetryLifecycleHelper appLifecycleHelper, IMetricReporter reporter, ILogger logger)
    : MetricCollector(reporter, logger)
{
    const float FrameSampleIntervalInSeconds = 0.1f;
    const int WaitsForTarget = 15;
    const int MillisecondsPerWait = 200;

    readonly int defaultFPSThreshold = CollectorsConfig.FPS.DefaultFPSThreshold;
    readonly int reportsToBeSent = CollectorsConfig.FPS.ReportsToBeSent;
    readonly int reportingIntervalInSeconds = CollectorsConfig.FPS.ReportingIntervalInSeconds;
    int targetFPS;
    int lowFPSThreshold;

    int framesInSample;
    float secondsInSample;
    float sampleDuration;

    int totalSamplesCounter;
    int lowSamplesCounter;
    float aggregatedFPS;
    float elapsedReportTime;
    int reportsCounter;

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.FrameStability, Metric.FrameAverage];

    protected override void SetEnabled(bool enable)
    {
        appLifecycleHelper.Update -= OnUpdate;
        if (!enable) return;
        FindTargetFrameRate().Forget();
        appLifecycleHelper.Update += OnUpdate;
    }

    // The game names its target a little after telemetry has started.
    async Task FindTargetFrameRate()
    {
        // Taken once before the first await, so that all waits use the clock and screen of the
        // same game. The loop gives up after 15 waits of 200 ms, which is 3 seconds.
        var game = RunningGame.Current;
        for (var waits = 0; waits < WaitsForTarget && game.Screen.TargetFrameRate == ScreenFacts.NoTarget; waits++)
        {
            await game.Clock.Delay(MillisecondsPerWait);
        }

        targetFPS = TargetFrameRateHelper.GetActualTargetFrameRate();
        // A game that aims for 30 is judged against 30 and not 45; one that aims for 60 is judged
        // against 45.
        lowFPSThreshold = Math.Min(defaultFPSThreshold, targetFPS);
    }

    void OnUpdate(float seconds)
    {
        if (targetFPS <= 0) return;
        Sample(seconds);
        elapsedReportTime += seconds;
        if (elapsedReportTime < reportingIntervalInSeconds) return;

        Report();
        (aggregatedFPS, lowSamplesCounter, totalSamplesCounter) = (0, 0, 0);
        elapsedReportTime -= reportingIntervalInSeconds;
    }

    /// <summary>
    /// Two sums are needed: sampleDuration carries the surplus over 0.1 s forward, while
    /// secondsInSample holds the true time of the counted frames. With frames of 0.03 s the first
    /// sample closes after four (4 / 0.12 = 33.3) and carries 0.02, so the next closes after three
    /// (3 / 0.09 = 33.3).
    /// </summary>
    void Sample(float seconds)
    {
        framesInSample++;
        secondsInSample += seconds;
        sampleDuration += seconds;

        // The frame after a sleep has no length, and alone it would be infinitely fast.
        if (sampleDuration < FrameSampleIntervalInSeconds || secondsInSample == 0) return;

        var fps = framesInSample / secondsInSample;
        aggregatedFPS += fps;
        totalSamplesCounter++;
        if (fps < lowFPSThreshold) lowSamplesCounter++;
        (framesInSample, secondsInSample) = (0, 0);
        sampleDuration -= FrameSampleIntervalInSeconds;
    }

    void Report()
    {
        if (totalSamplesCounter == 0)
        {
            Logger.Warning?.Log("No frame data collected during the report period.");
            return;
        }

        var average = aggregatedFPS / totalSamplesCounter;
        // With a target of 60, a mean above 180 is dropped. A dropped interval does not count
        // towards reportsToBeSent.
        if (average > 3f * targetFPS)
        {
            Logger.Warning?.Log("Discarding unrealistic data");
            return;
        }

        ReportEvent(Metric.FrameStability, lowSamplesCounter * 100f / totalSamplesCounter);
        ReportEvent(Metric.FrameAverage, average);
        if (++reportsCounter >= reportsToBeSent) SetEnabled(false);
    }
}
