using System.Numerics;

namespace KestRune.TechArt;

/// <summary>
/// A smooth curve through control points. It is measured once after each change; points on it are then found by the fraction of its length.
/// The measuring is in BezierPath.Baking.cs.
/// </summary>
public sealed partial class BezierPath
{
    readonly List<ControlPoint> controlPoints = [];
    readonly List<Vector3> segmentPoints = [];

    /// <summary>Raised after every change.</summary>
    public event Action? OnChanged;

    public int PixelsPerUnit { get; set; } = 100;

    /// <summary>The distance between baked points, in pixels.</summary>
    public float BakeInterval { get; set; } = 16;

    /// <summary>Samples between two control points.</summary>
    public int Detail { get; set; } = 64;

    public float Length { get; private set; }

    /// <summary>Points along the way, all equally far apart.</summary>
    public List<Vector3> BakedPoints { get; } = [];

    float IntervalInUnits => BakeInterval / PixelsPerUnit;

    public void AddPoint(Vector3 position, Vector3 inHandle, Vector3 outHandle)
    {
        controlPoints.Add(new(position, inHandle, outHandle));
        Bake();
    }

    /// <summary>Takes the place of all points. Lists of different lengths leave none.</summary>
    public void SetPoints(IReadOnlyList<Vector3> positions, IReadOnlyList<Vector3> inHandles, IReadOnlyList<Vector3> outHandles)
    {
        controlPoints.Clear();
        if (positions.Count == inHandles.Count && positions.Count == outHandles.Count)
        {
            for (var i = 0; i < positions.Count; i++) controlPoints.Add(new(positions[i], inHandles[i], outHandles[i]));
        }

        Bake();
    }

    public void Clear()
    {
        controlPoints.Clear();
        Bake();
    }

    /// <summary>The point at this fraction of the path.</summary>
    public Vector3 Interpolate(float t) => GetInterpolatedPoint(BakedPoints, Length * t);

    /// <summary>The point at this fraction of the path between two control points.</summary>
    public Vector3 InterpolateBetweenControlPoints(int startControlPointIndex, int endControlPointIndex, float t)
    {
        if (startControlPointIndex >= controlPoints.Count - 1) return controlPoints.Count == 0 ? Vector3.Zero : controlPoints[^1].Position;
        return GetInterpolatedPointBetweenControlPoint(BakedPoints, startControlPointIndex, endControlPointIndex, t);
    }

    /// <summary>
    /// The points of a part of the way. Beyond its ends the way goes on above and below itself. The list is filled anew by the
    /// next call.
    /// </summary>
    public IReadOnlyList<Vector3> GetBakedPoints(float start, float end)
    {
        if (start == 0 && end == 1) return BakedPoints;
        segmentPoints.Clear();
        var count = (int)MathF.Ceiling(MathF.Abs(end - start) * Length / IntervalInUnits);
        if (count == 0) segmentPoints.Add(Repeated((start + end) / 2));
        for (var i = 0; count > 0 && i <= count; i++) segmentPoints.Add(Repeated(start + ((end - start) * i / count)));
        return segmentPoints;
    }

    /// <summary>The place on the path that is nearest to a point, as a fraction of the path's length.</summary>
    public float GetClosestOffset(Vector3 point)
    {
        if (BakedPoints.Count < 2) return 0;
        var index = GetClosestBakedPointIndex(point);
        var nearest = BakedPoints[index];
        var offset = index / (float)(BakedPoints.Count - 1);

        var towards = Direction(nearest, point);
        var back = index > 0 ? Vector3.Dot(towards, Direction(nearest, BakedPoints[index - 1])) : float.NegativeInfinity;
        var on = index < BakedPoints.Count - 1 ? Vector3.Dot(towards, Direction(nearest, BakedPoints[index + 1])) : float.NegativeInfinity;
        if (MathF.Max(back, on) < 0) return offset;

        var side = back >= on ? -1 : 1;
        var projected = GetProjectedPoint(point, nearest, BakedPoints[index + side]);
        return offset + (side * Vector3.Distance(nearest, projected) / Length);
    }

    static Vector3 Direction(Vector3 from, Vector3 to)
    {
        var way = to - from;
        return way.Length() < 1e-5f ? Vector3.Zero : Vector3.Normalize(way);
    }

    static Vector3 GetProjectedPoint(Vector3 point, Vector3 lineStart, Vector3 lineEnd)
    {
        var line = lineEnd - lineStart;
        return line.LengthSquared() < float.Epsilon ? lineStart : lineStart + (line * Vector3.Dot(point - lineStart, line) / line.LengthSquared());
    }

    Vector3 Repeated(float part)
    {
        if (part is >= 0 and <= 1) return Interpolate(part);
        var rounds = part < 0 ? -MathF.Ceiling(-part) : MathF.Floor(part);
        return Interpolate(part - MathF.Floor(part)) + new Vector3(0, GetHeight() * rounds, 0);
    }

    int GetClosestBakedPointIndex(Vector3 point)
    {
        var closest = 0;
        for (var i = 1; i < BakedPoints.Count; i++)
        {
            if (Vector3.DistanceSquared(point, BakedPoints[i]) < Vector3.DistanceSquared(point, BakedPoints[closest])) closest = i;
        }

        return closest;
    }

    /// <summary>The handles are absolute positions, not offsets from the point.</summary>
    public readonly record struct ControlPoint(Vector3 Position, Vector3 InHandle, Vector3 OutHandle);
}
