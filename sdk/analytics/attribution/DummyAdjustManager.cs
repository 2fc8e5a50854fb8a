/*
 * Stands in for the Adjust connection without contacting any service: sending does nothing, the
 * origin is null, and tasks are already complete.
 */
using Newtonsoft.Json.Linq;

namespace KestRune.Analytics;

/// <summary>For a game that tells Adjust nothing.</summary>
public sealed class DummyAdjustManager : IAdjustManager
{
    /// <summary>
    /// Raised only through TriggerAttributionChanged, which lets a caller play the part of the
    /// service.
    /// </summary>
    public event Action<Dictionary<string, JToken?>>? AttributionChanged;

    public string? MediaSource => null;

    public string? Campaign => null;

    public Dictionary<string, JToken?>? RawAttributionData => null;

    public Task Init() => Task.CompletedTask;

    /// <summary>
    /// Completes at once with empty text, so code that awaits the id goes on instead of hanging.
    /// </summary>
    public Task<string> GetId() => Task.FromResult("");

    public void TriggerAttributionChanged(Dictionary<string, JToken?> attribution) => AttributionChanged?.Invoke(attribution);

    public void SendEvent(string eventName, Dictionary<string, string>? payload = null)
    {
    }

    public void SendAdRevenue(string? adProviderName, string? networkName, string? adUnit, string? adFormat, double revenue)
    {
    }

    public void SendPurchaseEvent(string? currencyIsoCode, decimal revenue, string? transactionId)
    {
    }
}
