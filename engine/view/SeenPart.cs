using System.Numerics;

namespace Engine;

/// <summary>One surface as a camera sees it.</summary>
readonly record struct SeenPart(Mesh Mesh, Material Material, Matrix4x4 Place, Vector4 Tint, Vector4 Part, ulong Order);
