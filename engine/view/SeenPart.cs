using System.Numerics;

namespace Engine;

/// <summary>One surface as a camera sees it.</summary>
readonly record struct SeenPart(Mesh Mesh, Material Material, Matrix4x4 Place, Vector4 Tint, Vector4 Part, ulong Order)
{
    public const ulong SeeThrough = 1UL << 63;
    public const ulong Large = 1UL << 62;

    /// <summary>Fills much of the picture, and is solid or scenery. Such things are drawn after all other solid ones.</summary>
    public bool IsLarge => Order >> 62 == Large >> 62;
}
