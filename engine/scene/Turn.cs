using System.Numerics;

namespace Engine;

/// <summary>Builds rotations from degrees.</summary>
public static class Turn
{
    /// <summary>About z first, then x, then y.</summary>
    public static Quaternion Degrees(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));
}
