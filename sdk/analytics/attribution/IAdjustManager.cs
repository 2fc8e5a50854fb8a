using Newtonsoft.Json.Linq;

namespace KestRune.Analytics;

/// <summary>The game's contact with the service that knows which advertisement brought the player.</summary>
public interface IAdjustManager
{
    /// <summary>Raised each time the service reports, whether or not anything is new.</summary>
    event Action<Dictionary<string, JToken?>>? AttributionChanged;

    string? MediaSource { get; }

    string? Campaign { get; }

    Dictionary<string, JToken?>? RawAttributionData { get; }

    Task Init();

    /// <summary>The id by which the service knows this device. Never ends when the service does not answer.</summary>
    Task<string> GetId();

    /// <summary>Only the events to which the server has given a token go out.</summary>
    void SendEvent(string eventName, Dictionary<string, string>? payload = null);

    /// <param name="revenue">In US dollars.</param>
    void SendAdRevenue(string? adProviderName, string? networkName, string? adUnit, string? adFormat, double revenue);

    void SendPurchaseEvent(string? currencyIsoCode, decimal revenue, string? transactionId);
}
