/*
 * Separates noticing a thermal change from reporting it. The helper calls OnStatusChanged, which
 * stores the new state and marks it as pending; OnUpdate looks at that mark once per interval and
 * sends the state stored last. If the state goes to Fair and then to Serious within one interval,
 * only "Serious" is sent.
 */
using Kestrune.Logging;
using Kestrune.Telemetry.Helpers;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>Reports how hot the machine is when that has changed, once in an interval at most.</summary>
public sealed class ThermalStateCollector(ITelemetryLifecycleHelper appLifecycleHelper, IMetricReporter reporter, ILogger logger)
    : MetricCollector(reporter, logger)
{
    readonly int checkIntervalInSeconds = CollectorsConfig.ThermalState.CheckIntervalInSeconds;
    readonly ThermalStateHelper thermalStateHelper = new();
    /// <summary>
    /// A first status that maps to Unknown equals this start value and so causes no report.
    /// </summary>
    ThermalState lastThermalState = ThermalState.Unknown;
    ReportStatus reportStatus;
    bool isEnabled;
    float elapsedCheckTime;

    /// <summary>
    /// The member names are sent as text, so renaming one changes the reported values.
    /// </summary>
    enum ThermalState
    {
        Unknown = -1,
        Nominal,
        Fair,
        Serious,
        Critical,
    }

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.ThermalState];

    protected override void SetEnabled(bool enable)
    {
        if (enable == isEnabled) return;
        if (enable)
        {
            // Subscribed before the helper is enabled, so that a status it tells while starting is
            // not missed.
            thermalStateHelper.SubscribeToChanges(OnStatusChanged);
            appLifecycleHelper.Update += OnUpdate;
        }
        else
        {
            thermalStateHelper.UnsubscribeToChanges(OnStatusChanged);
            appLifecycleHelper.Update -= OnUpdate;
        }

        thermalStateHelper.SetEnabled(enable);
        isEnabled = enable;
    }

    void OnStatusChanged(int status)
    {
        var state = status switch
        {
            0 => ThermalState.Nominal,
            1 => ThermalState.Fair,
            2 => ThermalState.Serious,
            3 or 4 or 5 => ThermalState.Critical,
            _ => ThermalState.Unknown,
        };
        // Compares the mapped states: a move from status 3 to 4 stays Critical and is not a
        // change.
        if (state == lastThermalState) return;
        lastThermalState = state;
        reportStatus = ReportStatus.Pending;
    }

    void OnUpdate(float seconds)
    {
        elapsedCheckTime += seconds;
        if (elapsedCheckTime < checkIntervalInSeconds) return;
        // Restarts also when nothing is pending, so a change waits for the end of the running
        // interval.
        elapsedCheckTime = 0;
        if (reportStatus != ReportStatus.Pending) return;
        ReportEvent(Metric.ThermalState, lastThermalState.ToString());
        reportStatus = ReportStatus.Sent;
    }
}
