using System.Numerics;

namespace Engine;

/// <summary>A surface made of triangles, counter-clockwise seen from outside. Metres; never changed after it was made.</summary>
public sealed class Mesh
{
    /// <summary>Corners are numbered with 16 bits on the graphics card.</summary>
    public const int MostCorners = ushort.MaxValue;

    /// <summary>One metre wide and high, upright, seen from the front.</summary>
    public static readonly Mesh Square = new(
        [new(-0.5f, 0.5f, 0), new(-0.5f, -0.5f, 0), new(0.5f, -0.5f, 0), new(0.5f, 0.5f, 0)],
        [Vector3.UnitZ, Vector3.UnitZ, Vector3.UnitZ, Vector3.UnitZ],
        [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        [0, 1, 2, 0, 2, 3]);

    public Mesh(Vector3[] positions, Vector3[] normals, Vector2[] coordinates, ushort[] triangles)
    {
        if (positions.Length > MostCorners)
        {
            throw new ArgumentException($"A mesh holds at most {MostCorners} corners, not {positions.Length}: split it.");
        }

        Positions = positions;
        Normals = normals;
        Coordinates = coordinates;
        Triangles = triangles;
        Measure();
    }

    public Vector3[] Positions { get; }

    public Vector3[] Normals { get; }

    /// <summary>Where each corner lies on the texture, 0 to 1 from the top left.</summary>
    public Vector2[] Coordinates { get; }

    /// <summary>Three corner numbers for each triangle.</summary>
    public ushort[] Triangles { get; }

    /// <summary>The centre of a sphere that encloses all corners.</summary>
    public Vector3 Middle { get; private set; }

    /// <summary>The radius of that sphere.</summary>
    public float Radius { get; private set; }

    void Measure()
    {
        if (Positions.Length == 0) return;
        var (least, most) = (Positions[0], Positions[0]);
        foreach (var position in Positions) (least, most) = (Vector3.Min(least, position), Vector3.Max(most, position));
        Middle = (least + most) / 2;
        Radius = (most - least).Length() / 2;
    }
}
