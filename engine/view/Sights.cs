namespace Engine;

/// <summary>Everything of a game that cameras can see, and the cameras. Each keeps itself on these lists, so a frame is drawn without a search.</summary>
sealed class Sights
{
    static readonly PerGame<Sights> Of = new(() => new Sights());

    public static Sights Current => Of.Value;

    public List<Visible> Things { get; } = [];

    public List<Camera> Cameras { get; } = [];

    /// <summary>Cameras that are to draw into their target once.</summary>
    public HashSet<Camera> Asked { get; } = [];

    /// <summary>The newest one shines.</summary>
    public List<RoomLight> Lights { get; } = [];

    /// <summary>The layers that a camera sees, one bit each. Without layers of its own it sees all that no other camera has for itself.</summary>
    public ulong LayersOf(Camera camera)
    {
        if (camera.Layers.Count > 0) return Bits(camera);
        var taken = 0UL;
        foreach (var other in Cameras) taken |= Bits(other);
        return ~taken;
    }

    static ulong Bits(Camera camera)
    {
        var bits = 0UL;
        foreach (var layer in camera.Layers) bits |= 1UL << layer.Number;
        return bits;
    }
}
