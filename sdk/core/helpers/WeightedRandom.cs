using Engine;

namespace Kestrune.Platform.Extra;

/// <summary>Picks one of several values, each as often as its share of the weights says.</summary>
public sealed class WeightedRandom<T>(int seed)
{
    readonly List<WeightedValue<T>> collection = [];
    QuickChance random = new((uint)seed);

    public void AddWeightedValue(double weight, T value) => collection.Add(new WeightedValue<T> { Weight = weight, Value = value });

    /// <summary>Takes one random number each time. Without any weight there is nothing to pick.</summary>
    public T? GetRandomValue()
    {
        var left = random.Part();
        var total = 0.0;
        foreach (var entry in collection) total += entry.Weight;
        foreach (var entry in collection)
        {
            var share = entry.Weight / total;
            if (left < share) return entry.Value;
            left -= share;
        }

        return default;
    }
}
