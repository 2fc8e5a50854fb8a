using System.Numerics;

namespace Engine;

/// <summary>A corner of a triangle on a canvas.</summary>
/// <param name="Position">In the units of the graphic, from its pivot.</param>
/// <param name="Color">Straight alpha; multiplies the texture.</param>
/// <param name="Coordinate">Where it lies on the texture, 0 to 1 from the bottom left.</param>
public readonly record struct FlatCorner(Vector3 Position, Color Color, Vector2 Coordinate);

/// <summary>Triangles that a graphic makes by itself. They stay from one frame to the next, so that a fill may change only what moved.</summary>
public sealed class FlatTriangles
{
    FlatCorner[] corners = [];
    int[] indices = [];
    int cornerCount;
    int indexCount;

    public ReadOnlySpan<FlatCorner> Corners => corners.AsSpan(0, cornerCount);

    /// <summary>Three corner numbers for each triangle.</summary>
    public ReadOnlySpan<int> Indices => indices.AsSpan(0, indexCount);

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    public void Clear()
    {
        cornerCount = 0;
        indexCount = 0;
        Version++;
    }

    /// <summary>Gives the number of the new corner.</summary>
    public int AddCorner(in FlatCorner corner)
    {
        if (cornerCount == corners.Length) Array.Resize(ref corners, Math.Max(16, cornerCount * 2));
        corners[cornerCount] = corner;
        Version++;
        return cornerCount++;
    }

    public void SetCorner(int number, in FlatCorner corner)
    {
        if (number >= cornerCount) throw new ArgumentOutOfRangeException(nameof(number));
        corners[number] = corner;
        Version++;
    }

    public void AddTriangle(int a, int b, int c)
    {
        if (indexCount + 3 > indices.Length) Array.Resize(ref indices, Math.Max(24, indices.Length * 2));
        indices[indexCount++] = a;
        indices[indexCount++] = b;
        indices[indexCount++] = c;
        Version++;
    }
}
