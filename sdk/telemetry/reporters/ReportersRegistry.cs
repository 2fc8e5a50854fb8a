using Engine;
using Kestrune.Analytics;
using Kestrune.Logging;
using Kestrune.Telemetry.Editor;

namespace Kestrune.Telemetry;

/// <summary>Hands each measurement to the reporter of its kind.</summary>
public sealed class ReportersRegistry : IReportersRegistry, IMetricReporter
{
    readonly ITraceReporter traceReporter;
    readonly IEventReporter eventReporter;
    readonly ILogger logger;

    public ReportersRegistry(IAnalytics analytics, ILogger logger)
    {
        this.logger = logger;
        if (RunningGame.Current.Device.InsideEditor)
        {
            var editor = new EditorReporter(logger);
            (traceReporter, eventReporter) = (editor, editor);
        }
        else
        {
            traceReporter = new AndroidTraceReporter();
            eventReporter = new AnalyticsEventReporter(analytics, logger);
        }
    }

    public void SetEnabled(bool enable)
    {
        logger.Verbose?.Log($"SetEnabled: {enable}");
        traceReporter.SetEnabled(enable);
        eventReporter.SetEnabled(enable);
    }

    public ITraceReporter GetTraceReporter() => traceReporter;

    public IEventReporter GetEventReporter() => eventReporter;

    public void ReportEvent(Metric metric, string value)
    {
        logger.Verbose?.Log($"ReportEvent: {metric} Value: {value}");
        eventReporter.ReportEvent(metric, value);
    }

    public void ReportEvent(Metric metric, float value)
    {
        logger.Verbose?.Log($"ReportEvent: {metric} Value: {value}");
        eventReporter.ReportEvent(metric, value);
    }

    public void ReportEvent(Metric metric, MetricParameters parameters)
    {
        logger.Verbose?.Log($"ReportEvent: {metric} Values: [{parameters}]");
        eventReporter.ReportEvent(metric, parameters);
    }

    public void ReportTrace(Metric metric, int milliseconds)
    {
        if (!TraceNames.Names.TryGetValue(metric, out var name))
        {
            logger.Error?.Log($"ReportEvent Unknown Metric: {metric}");
            return;
        }

        logger.Verbose?.Log($"ReportTrace: {metric} Duration: {milliseconds}");
        Replay(name, milliseconds).Forget();
    }

    // A trace cannot be told its length, so it is left open for as long as the thing took.
    async Task Replay(string traceName, int milliseconds)
    {
        traceReporter.StartTrace(traceName);
        await RunningGame.Current.Clock.Delay(milliseconds);
        traceReporter.StopTrace(traceName);
    }
}
