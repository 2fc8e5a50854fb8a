using Engine;

namespace Platform;

/// <summary>Stands in for the collector that tells a network how valuable the player is. It only keeps the values.</summary>
public sealed class SignalCollector
{
    static readonly PerGame<SignalCollector> liftoff = new(() => new SignalCollector());
    static readonly PerGame<SignalCollector> inMobi = new(() => new SignalCollector());

    readonly Dictionary<string, object> values = [];

    public static SignalCollector Liftoff => liftoff.Value;

    public static SignalCollector InMobi => inMobi.Value;

    public IReadOnlyDictionary<string, object> Values => values;

    public void Set(string signal, object value) => values[signal] = value;

    public void SetLast30DaysUserPltvUsd(double value) => Set("last_30_days_user_pltv_usd", value);

    public void ClearAll() => values.Clear();
}
