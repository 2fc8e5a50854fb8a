namespace Kestrune.Telemetry;

public sealed class TelemetryFactory
{
    public ITelemetry Create() => new NoTelemetry();
}
