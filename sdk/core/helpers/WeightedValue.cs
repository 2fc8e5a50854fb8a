namespace Kestrune.Platform.Extra;

public sealed class WeightedValue<T>
{
    public double Weight { get; set; }

    public required T Value { get; set; }
}
