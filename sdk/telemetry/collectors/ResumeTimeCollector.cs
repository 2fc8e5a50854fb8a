/*
 * Times the return from a pause up to the first picture. OnFocus and OnPause note when focus was
 * lost and when the pause began; on return, OnPause decides whether this was an ordinary pause
 * and, if so, starts Measure. Returns from an ad are left out, as are pauses that came too far
 * apart from the loss of focus. After the configured number of valid reports the collector
 * switches itself off.
 */
using Engine;
using Kestrune.Logging;
using Kestrune.Telemetry.Helpers;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>Reports how long the first picture takes when the player comes back to a game that was paused.</summary>
public sealed class ResumeTimeCollector(
    ITelemetryLifecycleHelper appLifecycleHelper, ITelemetryAdsHelper adsHelper, IMetricReporter reporter, ILogger logger)
    : MetricCollector(reporter, logger)
{
    readonly int reportsToBeSent = CollectorsConfig.ResumeTime.ReportsToBeSent;
    readonly float maxPauseUnfocusEventsGap = CollectorsConfig.ResumeTime.MaxPauseUnfocusEventGapInSeconds;
    readonly ResumeTimeHelper resumeTimeHelper = new();

    // A return is told between two frames, so the first picture has been shown when the second frame begins.
    readonly Wait waitForEndOfFrame = Wait.Frames(2);
    bool isEnabled;
    bool isAdBeingShown;
    int reportsCounter;
    TimeSpan? unfocusDetectionTime;
    TimeSpan? pauseDetectionTime;

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.ResumeTime];

    int MaxResumeTime { get; } = CollectorsConfig.ResumeTime.MaxValidResumeTime;

    static TimeSpan Now => RunningGame.Current.Clock.SinceStart;

    protected override void SetEnabled(bool enable)
    {
        if (enable == isEnabled) return;
        // Once all reports are sent this stays false even when enabling is asked for. The else
        // branch then removes handlers that are not attached, which has no effect.
        isEnabled = enable && reportsCounter < reportsToBeSent;
        if (isEnabled)
        {
            appLifecycleHelper.ApplicationPause += OnPause;
            appLifecycleHelper.ApplicationFocus += OnFocus;
            adsHelper.AdWillBeShown += OnAdWillBeShown;
            adsHelper.AdWasShown += OnAdWasShown;
        }
        else
        {
            appLifecycleHelper.ApplicationPause -= OnPause;
            appLifecycleHelper.ApplicationFocus -= OnFocus;
            adsHelper.AdWillBeShown -= OnAdWillBeShown;
            adsHelper.AdWasShown -= OnAdWasShown;
        }

        resumeTimeHelper.SetEnabled(isEnabled);
    }

    void OnAdWillBeShown(string? placement) => isAdBeingShown = true;

    void OnAdWasShown(string? placement) => isAdBeingShown = false;

    void OnFocus(bool focused)
    {
        if (!focused) unfocusDetectionTime = Now;
    }

    /// <summary>
    /// A return while an ad is marked as showing only clears the mark, so the next ordinary return
    /// is measured again.
    /// </summary>
    void OnPause(bool paused)
    {
        if (paused) pauseDetectionTime = Now;
        else if (isAdBeingShown) isAdBeingShown = false;
        else if (!PauseCameLongAfterUnfocus()) Measure().Forget();
    }

    // A normal pause comes together with the loss of focus. Any other is not measured.
    bool PauseCameLongAfterUnfocus()
    {
        // Either event may come first, hence the absolute length. Focus lost at 10.0 s and a pause
        // at 10.2 s give 0.2, which is measured; a pause at 14.0 s gives 4, which is not. If
        // either time is missing the gap is null, the comparison is false, and the return is
        // measured.
        var gap = pauseDetectionTime - unfocusDetectionTime;
        // Cleared so that the next return is not compared with times from this one.
        pauseDetectionTime = unfocusDetectionTime = null;
        return gap?.Duration().TotalSeconds > maxPauseUnfocusEventsGap;
    }

    async Task Measure()
    {
        // The time is read after the wait, so that it includes drawing the first picture.
        await appLifecycleHelper.AsyncWaitInstruction(waitForEndOfFrame);
        var milliseconds = resumeTimeHelper.GetMillisecondsSinceResumeAttempt();
        if (milliseconds < 0 || milliseconds > MaxResumeTime)
        {
            Logger.Warning?.Log($"Invalid resume time: {milliseconds}ms, Skipping report...");
            return;
        }

        ReportEvent(Metric.ResumeTime, milliseconds);
        ReportTrace(Metric.ResumeTime, milliseconds);
        // Reached only by valid times, so rejected ones do not bring the limit closer.
        if (++reportsCounter >= reportsToBeSent) SetEnabled(false);
    }
}
