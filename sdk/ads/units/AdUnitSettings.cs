/*
 * Answers from delegates and a dictionary, so the id is asked for anew at each read and may change
 * between two requests.
 */
using System.Globalization;

namespace Kestrune.Ads;

/// <summary>The settings of a unit that a provider makes for itself.</summary>
public sealed class AdUnitSettings(
    Func<string?> adUnitId, Func<int>? requestCountLimitFunc = null, Dictionary<string, object?>? customSettings = null) : IAdUnitSettings
{
    int requestCountLimit = -1;

    public AdUnitSettings(Func<string?> adUnitId, Dictionary<string, object?> customSettings)
        : this(adUnitId, null, customSettings)
    {
    }

    public string? AdUnitId => adUnitId();

    public int RequestCountLimit
    {
        // The delegate wins whenever there is one; a value that was set shows only without it, and
        // -1 until then.
        get => requestCountLimitFunc?.Invoke() ?? requestCountLimit;
        set => requestCountLimit = value;
    }

    public double RevenueMultiplier { get; set; } = 1;

    public T Get<T>(string key, T defaultValue)
    {
        if (customSettings == null || !customSettings.TryGetValue(key, out var value)) return defaultValue;
        try
        {
            // A long 5 asked for as int fails the type test and is converted to 5. A value that
            // has no conversion throws InvalidCastException and gives the default.
            return value is T fitting ? fitting : (T)Convert.ChangeType(value, typeof(T), CultureInfo.InvariantCulture)!;
        }
        catch (InvalidCastException)
        {
            return defaultValue;
        }
    }
}
