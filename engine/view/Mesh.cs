using System.Numerics;

namespace Engine;

/// <summary>A surface made of triangles, counter-clockwise seen from outside. Metres; never changed after it was made.</summary>
public sealed class Mesh
{
    /// <summary>The graphics number corners with 16 bits.</summary>
    public const int MostCorners = ushort.MaxValue;

    public Mesh(Vector3[] positions, Vector3[] normals, Vector2[] coordinates, ushort[] triangles)
    {
        if (positions.Length > MostCorners) throw new ArgumentException($"A mesh holds at most {MostCorners} corners, not {positions.Length}: split it.");
        Positions = positions;
        Normals = normals;
        Coordinates = coordinates;
        Triangles = triangles;
    }

    public Vector3[] Positions { get; }

    public Vector3[] Normals { get; }

    /// <summary>Where each corner lies on the texture, 0 to 1 from the top left.</summary>
    public Vector2[] Coordinates { get; }

    /// <summary>Three corner numbers for each triangle.</summary>
    public ushort[] Triangles { get; }
}
