namespace Kestrune.Platform.Extra;

/// <summary>A value of a <see cref="WeightedRandom{T}"/>, with its weight.</summary>
public struct WeightedValue<T>
{
    public double Weight { get; set; }

    public required T Value { get; set; }
}
