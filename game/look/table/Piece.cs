using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>One surface of a thing, and where it stands in that thing.</summary>
public readonly record struct Piece(Mesh Mesh, Material Material, Matrix4x4 Place)
{
    public Piece(Mesh mesh, Material material)
        : this(mesh, material, Matrix4x4.Identity)
    {
    }
}
