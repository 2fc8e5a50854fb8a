/*
 * Subscribes to the SDK's two ad events on construction and raises its own with nothing but the
 * ad's placement. WillBeShown and WasShown are public, so other code can report a show by the same
 * path.
 */
using KestRune;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry.Proxy.Platform;

/// <summary>Passes the ad manager's shows on to telemetry.</summary>
public sealed class PlatformTelemetryAdsHelper : ITelemetryAdsHelper
{
    public PlatformTelemetryAdsHelper()
    {
        SDK.Ads.AdWillBeShown += ad => WillBeShown(ad.Placement);
        SDK.Ads.AdWasShown += ad => WasShown(ad.Placement);
    }

    public event Action<string?>? AdWillBeShown;

    public event Action<string?>? AdWasShown;

    public void WillBeShown(string? placement) => AdWillBeShown?.Invoke(placement);

    public void WasShown(string? placement) => AdWasShown?.Invoke(placement);
}
