namespace Kestrune.Telemetry.Proxy.Contracts;

/// <summary>Tells telemetry of the ads that cover the game, each by its placement.</summary>
public interface ITelemetryAdsHelper
{
    event Action<string?>? AdWillBeShown;

    event Action<string?>? AdWasShown;
}
