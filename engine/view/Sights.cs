namespace Engine;

/// <summary>
/// Lists a game's cameras, lights and visible objects. Each adds and removes itself, so that drawing a frame needs no search.
/// </summary>
sealed class Sights
{
    static readonly PerGame<Sights> Of = new(() => new Sights());

    public static Sights Current => Of.Value;

    public List<Visible> Things { get; } = [];

    public List<Camera> Cameras { get; } = [];

    /// <summary>Cameras that are to draw into their target once.</summary>
    public HashSet<Camera> Asked { get; } = [];

    /// <summary>Only the last one is used, by cameras that have no light of their own.</summary>
    public List<RoomLight> Lights { get; } = [];

    /// <summary>The layers that a camera sees, one bit each. One that lists none sees every layer that no other camera lists.</summary>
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
