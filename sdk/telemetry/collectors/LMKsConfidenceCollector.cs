/*
 * Finds out at start how the previous run ended, and keeps notes in the stored settings from which
 * the next start can judge this one. The first time it is enabled, SetEnabled calls
 * JudgePreviousRun, resets the notes and only then subscribes to events. From there on OnFocus
 * records whether the game is in front, and OnEntered and OnExited whether memory is low. Whatever
 * was stored last when the process ends is what the next run reads.
 */
using System.Globalization;
using Engine;
using Kestrune.Logging;
using Kestrune.Telemetry.Helpers;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>
/// Reports whether the last run was killed for lack of memory: "confident" when the system says so, "suspected" when the run
/// ended in front of the player while memory was low.
/// </summary>
public sealed class LMKsConfidenceCollector(
    ITelemetryLifecycleHelper appLifecycleHelper,
    ITelemetryAdsHelper adsHelper,
    ILowMemoryMonitor lowMemoryMonitor,
    IRecorder recorder,
    IMetricReporter reporter,
    ILogger logger)
    : MetricCollector(reporter, logger)
{
    const string LMKsConfidentLevel = "confident";
    const string LMKsSuspectedLevel = "suspected";
    /// <summary>
    /// The keys link one run to the next: after a rename, the next start finds no notes and falls
    /// back to the defaults.
    /// </summary>
    const string HasHadSafeShutdownKey = "KRN_Telemetry_Metrics_LMKsConfidence_HasHadSafeShutdown";
    const string HasEndedSessionInLowMemoryZone = "KRN_Telemetry_Metrics_LMKsConfidence_HasEndedSessionInLowMemoryZone";
    const string LastReportTimestampKey = "KRN_Telemetry_Metrics_LMKsConfidence_LastReportTimestamp";

    readonly LMKsHelper lmksHelper = new();
    bool hasReportedAlready;
    bool isAdShowing;

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.LMKsConfidence];

    static StoredSettings Settings => RunningGame.Current.Settings;

    protected override void SetEnabled(bool enable)
    {
        // Everything is undone first, so that a repeated Setup neither doubles a handler nor
        // leaves an old vote.
        recorder.VoteStop(nameof(LMKsConfidenceCollector));
        appLifecycleHelper.ApplicationFocus -= OnFocus;
        adsHelper.AdWillBeShown -= OnAdWillBeShown;
        adsHelper.AdWasShown -= OnAdWasShown;
        lowMemoryMonitor.Entered -= OnEntered;
        lowMemoryMonitor.Exited -= OnExited;
        if (!enable) return;

        // By a second call the notes already describe the current run, and judging them would
        // report on the wrong one.
        if (!hasReportedAlready)
        {
            JudgePreviousRun();
            // Not saved by itself; the Store call that follows saves both values. Both must come
            // after the judgement, which reads them.
            Settings.SetInt(HasHadSafeShutdownKey, 0);
            Store(HasEndedSessionInLowMemoryZone, 0);
            hasReportedAlready = true;
        }

        recorder.VoteStart(nameof(LMKsConfidenceCollector));
        appLifecycleHelper.ApplicationFocus += OnFocus;
        adsHelper.AdWillBeShown += OnAdWillBeShown;
        adsHelper.AdWasShown += OnAdWasShown;
        lowMemoryMonitor.Entered += OnEntered;
        lowMemoryMonitor.Exited += OnExited;
    }

    // Saved at once, since a kill for lack of memory gives no warning.
    static void Store(string key, int value)
    {
        Settings.SetInt(key, value);
        Settings.Save();
    }

    /// <summary>
    /// The system's record outweighs the notes. Without a new one, a stored 1 for safe shutdown
    /// ends the matter, and the default of 1 keeps a first run, which has no notes, from being
    /// suspected. A run that stored 0 for safe shutdown and 1 for low memory is reported as
    /// "suspected".
    /// </summary>
    void JudgePreviousRun()
    {
        if (TakeNewKillOnRecord())
        {
            ReportEvent(Metric.LMKsConfidence, LMKsConfidentLevel);
        }
        else if (Settings.GetInt(HasHadSafeShutdownKey, 1) == 1)
        {
            Logger.Verbose?.Log("LMKs: Nothing to report. Previous session had safe shutdown");
        }
        else if (Settings.GetInt(HasEndedSessionInLowMemoryZone) == 1)
        {
            ReportEvent(Metric.LMKsConfidence, LMKsSuspectedLevel);
        }
        else
        {
            Logger.Verbose?.Log("LMKs: Nothing to report. Previous session didn't end under entered threshold");
        }
    }

    bool TakeNewKillOnRecord()
    {
        var killedAt = lmksHelper.GetLastLowMemoryExitTimestamp();
        if (killedAt == 0) return false;
        // The system can return the same exit at several starts, so its timestamp is remembered
        // and reported once. Missing or unreadable text fails to parse, and the exit then counts
        // as new.
        if (long.TryParse(Settings.GetText(LastReportTimestampKey), CultureInfo.InvariantCulture, out var reported) && reported == killedAt)
        {
            Logger.Verbose?.Log("LMKs: OS low memory exit already reported, skipping 'confident' report");
            return false;
        }

        Settings.SetText(LastReportTimestampKey, killedAt.ToString(CultureInfo.InvariantCulture));
        Settings.Save();
        return true;
    }

    void OnFocus(bool focused)
    {
        // Focus lost to an ad leaves the stored 0 in place, so a run that ends during the ad can
        // still be suspected.
        if (!focused && isAdShowing)
        {
            Logger.Verbose?.Log("LMKs: App lost focus due to ad showing, not counting as unsafe shutdown");
            return;
        }

        // Away from the front the end of the process counts as safe; back in front it is unsafe
        // again until focus is next lost.
        var safe = focused ? 0 : 1;
        Logger.Verbose?.Log($"LMKs: Saving safe shutdown as: {safe}");
        Store(HasHadSafeShutdownKey, safe);
    }

    void OnAdWillBeShown(string? placement) => isAdShowing = true;

    void OnAdWasShown(string? placement) => isAdShowing = false;

    void OnEntered()
    {
        Logger.Verbose?.Log("LMKs: Entered low memory zone");
        Store(HasEndedSessionInLowMemoryZone, 1);
    }

    void OnExited()
    {
        Logger.Verbose?.Log("LMKs: Exited low memory zone");
        Store(HasEndedSessionInLowMemoryZone, 0);
    }
}
