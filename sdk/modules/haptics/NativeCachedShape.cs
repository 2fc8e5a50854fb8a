namespace KestRune.HapticFeedback;

/// <summary>A shape that the device knows by its id.</summary>
public readonly record struct NativeCachedShape(int Id) : IHapticShape
{
    public static implicit operator int(NativeCachedShape shape) => shape.Id;

    public static implicit operator NativeCachedShape(int id) => new(id);
}
