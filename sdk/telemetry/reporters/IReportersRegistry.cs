namespace Kestrune.Telemetry;

/// <summary>Both reporters, with one switch.</summary>
public interface IReportersRegistry
{
    void SetEnabled(bool enable);

    ITraceReporter GetTraceReporter();

    IEventReporter GetEventReporter();
}
