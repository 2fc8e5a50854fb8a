using System.Numerics;

namespace Engine;

/// <summary>A place and size on the parent, held on to by one point of it.</summary>
/// <param name="Width"><see cref="WholeWidth"/> stretches it along the upper or lower edge.</param>
/// <param name="TextSize">Of the letters on it; 0 leaves them as they are.</param>
public readonly record struct Standing(Vector2 Anchor, float X, float Y, float Width, float Height, float TextSize = 0)
{
    public const float WholeWidth = -1;
}
