namespace Kestrune.Telemetry;

/// <summary>For a game that nobody measures.</summary>
public sealed class NoTelemetry : ITelemetry
{
    public void Initialize()
    {
    }

    public void NotifyGameIsPlayable()
    {
    }
}
