using System.Numerics;

namespace Engine;

/// <summary>
/// Lets the pointer reach something in the room, such as a button on the page of a book. Every touchable element of a canvas
/// lies in front of it.
/// </summary>
public sealed class MeshTouch : Component
{
    /// <summary>The size of an upright rectangle around the object that takes the touches. Without it the object's mesh does.</summary>
    public Vector2? Size { get; set; }

    protected override void OnEnabled() => Game.Canvases.MeshTouches.Add(this);

    protected override void OnDisabled() => Game.Canvases.MeshTouches.Remove(this);

    /// <summary>The distance along a ray at which it hits the object, in lengths of its direction; null when it misses.</summary>
    internal float? Meets(Vector3 start, Vector3 direction)
    {
        if (!Matrix4x4.Invert(Transform.World, out var back)) return null;
        var from = Vector3.Transform(start, back);
        var way = Vector3.TransformNormal(direction, back);
        if (Size is { } size) return MeetsRectangle(from, way, size / 2);

        float? nearest = null;
        if (Get<MeshRenderer>() is not { } model) return null;
        foreach (var part in model.Parts)
        {
            if (MeetsMesh(from, way, part) is { } distance && !(distance >= nearest)) nearest = distance;
        }

        return nearest;
    }

    static float? MeetsRectangle(Vector3 from, Vector3 way, Vector2 half)
    {
        var distance = -from.Z / way.Z;
        if (!(distance > 0)) return null;
        var place = from + (way * distance);
        return MathF.Abs(place.X) <= half.X && MathF.Abs(place.Y) <= half.Y ? distance : null;
    }

    static float? MeetsMesh(Vector3 from, Vector3 way, Mesh mesh)
    {
        var corners = mesh.Triangles;
        var positions = mesh.Positions;
        float? nearest = null;
        for (var i = 0; i + 2 < corners.Length; i += 3)
        {
            var distance = MeetsTriangle(from, way, positions[corners[i]], positions[corners[i + 1]], positions[corners[i + 2]]);
            if (distance is { } found && !(found >= nearest)) nearest = found;
        }

        return nearest;
    }

    static float? MeetsTriangle(Vector3 from, Vector3 way, Vector3 a, Vector3 b, Vector3 c)
    {
        var (one, other) = (b - a, c - a);
        var across = Vector3.Cross(way, other);
        var area = Vector3.Dot(one, across);
        if (area == 0) return null;
        var offset = from - a;
        var u = Vector3.Dot(offset, across) / area;
        var turned = Vector3.Cross(offset, one);
        var v = Vector3.Dot(way, turned) / area;
        var distance = Vector3.Dot(other, turned) / area;
        return u >= 0 && v >= 0 && u + v <= 1 && distance > 0 ? distance : null;
    }
}
