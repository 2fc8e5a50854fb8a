using System.Diagnostics.CodeAnalysis;

namespace Kestrune.Ads;

/// <summary>Values of the game that rules and models refer to by name.</summary>
public sealed class CustomCounters
{
    readonly Dictionary<string, CustomCounter> customCounters = [];

    public IReadOnlyDictionary<string, CustomCounter> Counters => customCounters;

    /// <summary>Registering a name again has no effect.</summary>
    public void RegisterCustomCounter(string key, Func<int> accessFunc)
    {
        if (!customCounters.ContainsKey(key)) customCounters[key] = new CustomCounter(accessFunc);
    }

    public void UnregisterCustomCounter(string key) => customCounters.Remove(key);

    public bool TryGetCustomCounter(string? key, [NotNullWhen(true)] out CustomCounter? counter)
    {
        counter = key == null ? null : customCounters.GetValueOrDefault(key);
        return counter != null;
    }

    public void SetUserAttribute(string key, object? value)
    {
        if (TryGetCustomCounter(key, out var counter))
        {
            counter.CurrentValue = value;
            return;
        }

        customCounters[key] = new CustomCounter(null) { CurrentValue = value };
        UpdateCustomCounter(key);
    }

    /// <summary>Restarts all counters from their current values.</summary>
    public void ResetCustomCounters()
    {
        foreach (var counter in customCounters.Values) counter.UpdateCachedValue();
    }

    /// <summary>Restarts one counter from its current value.</summary>
    public void UpdateCustomCounter(string? key)
    {
        if (TryGetCustomCounter(key, out var counter)) counter.UpdateCachedValue();
    }

    /// <summary>A value, and what it was at the last ad.</summary>
    public sealed class CustomCounter
    {
        readonly Func<int>? valueAccessFunc;

        public CustomCounter(Func<int>? valueAccessFunc)
        {
            this.valueAccessFunc = valueAccessFunc;
            UpdateCachedValue();
        }

        /// <summary>A registered function takes precedence over a value that was set.</summary>
        public object? CurrentValue
        {
            get => valueAccessFunc?.Invoke() ?? field;
            set;
        }

        public object? CachedValue { get; private set; }

        public void UpdateCachedValue() => CachedValue = CurrentValue;
    }
}
