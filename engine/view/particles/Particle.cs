using System.Numerics;

namespace Engine;

/// <summary>One spark of a <see cref="ParticleEffect"/>, as it is now.</summary>
public record struct Particle
{
    /// <summary>From the middle of the effect, in its own units.</summary>
    public Vector3 Position;

    public Vector3 Velocity;

    public Vector3 Size;

    /// <summary>With straight alpha.</summary>
    public Color Color;

    /// <summary>Degrees about each axis.</summary>
    public Vector3 Rotation;

    /// <summary>Degrees a second.</summary>
    public Vector3 Spin;

    /// <summary>The seconds that it has left.</summary>
    public float Remaining;

    /// <summary>Its whole life, in seconds.</summary>
    public float Lifetime;

    public readonly float Age => 1 - (Remaining / Lifetime);
}
