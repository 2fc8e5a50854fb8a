using System.Numerics;

namespace Engine;

/// <summary>Turns given in degrees, as people think of them.</summary>
public static class Turn
{
    /// <summary>About z first, then x, then y.</summary>
    public static Quaternion Degrees(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));
}
