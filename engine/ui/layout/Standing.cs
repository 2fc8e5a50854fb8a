using System.Numerics;

namespace Engine;

/// <summary>A position and size, pinned to one point of the parent.</summary>
/// <param name="Width"><see cref="WholeWidth"/> stretches it along the upper or lower edge.</param>
/// <param name="TextSize">The size of its text; 0 leaves it as it is.</param>
public readonly record struct Standing(Vector2 Anchor, float X, float Y, float Width, float Height, float TextSize = 0)
{
    public const float WholeWidth = -1;
}
