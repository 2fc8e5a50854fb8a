using System.Numerics;

namespace Engine;

/// <summary>Puts a surface together from simple shapes: slabs, rails, bars, turned things and flat pieces. Metres, y up.</summary>
public sealed partial class MeshBuilder
{
    readonly List<Vector3> positions = [];
    readonly List<Vector3> normals = [];
    readonly List<Vector2> coordinates = [];
    readonly List<int> triangles = [];

    /// <summary>Moves and turns every shape that is added from now on.</summary>
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    public Mesh ToMesh() => new([.. positions], [.. normals], [.. coordinates], [.. triangles.Select(corner => (ushort)corner)]);

    public int Corner(Vector3 position, Vector3 normal, Vector2 coordinate)
    {
        positions.Add(Vector3.Transform(position, Place));
        normals.Add(Vector3.Normalize(Vector3.TransformNormal(normal, Place)));
        coordinates.Add(coordinate);
        return positions.Count - 1;
    }

    /// <summary>Corners counter-clockwise, seen from outside.</summary>
    public void Triangle(int a, int b, int c)
    {
        // Shapes that run together in a point have triangles without an area there.
        if (positions[a] == positions[b] || positions[b] == positions[c] || positions[c] == positions[a]) return;
        triangles.AddRange([a, b, c]);
    }

    public void Quad(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    /// <summary>A flat rectangle that shows a whole texture, its first two corners on the upper edge of the picture.</summary>
    public MeshBuilder Sheet(Vector3 topLeft, Vector3 topRight, Vector3 bottomRight, Vector3 bottomLeft)
    {
        var normal = Vector3.Cross(bottomLeft - topLeft, topRight - topLeft);
        Quad(
            Corner(topLeft, normal, new(0, 0)),
            Corner(bottomLeft, normal, new(0, 1)),
            Corner(bottomRight, normal, new(1, 1)),
            Corner(topRight, normal, new(1, 0)));
        return this;
    }

    /// <summary>A flat piece of floor, facing up, with its middle at the origin.</summary>
    public MeshBuilder Plane(float width, float depth)
    {
        var (x, z) = (width / 2, depth / 2);
        return Sheet(new(-x, 0, -z), new(x, 0, -z), new(x, 0, z), new(-x, 0, z));
    }
}
