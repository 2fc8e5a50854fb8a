using System.Numerics;

namespace KestRune.TechArt;

public sealed partial class BezierPath
{
    readonly List<Vector3> placeholderPoints = [];

    public void Bake()
    {
        BakePlaceholderPoints();
        BakePoints();
        OnChanged?.Invoke();
    }

    static Vector3 GetBezierInterpolatedPoint(ControlPoint from, ControlPoint to, float t)
    {
        var u = 1 - t;
        return (from.Position * u * u * u) + (from.OutHandle * 3 * u * u * t) + (to.InHandle * 3 * u * t * t) + (to.Position * t * t * t);
    }

    /// <summary>The point of a line through several points that lies this far from its start.</summary>
    static Vector3 GetInterpolatedPoint(List<Vector3> points, float distance)
    {
        if (points.Count < 2) return Vector3.Zero;
        var walked = 0f;
        for (var i = 1; i < points.Count; i++)
        {
            var step = Vector3.Distance(points[i - 1], points[i]);
            if (walked + step >= distance && step > 0) return Vector3.Lerp(points[i - 1], points[i], Math.Clamp((distance - walked) / step, 0, 1));
            walked += step;
        }

        return points[^1];
    }

    void BakePlaceholderPoints()
    {
        placeholderPoints.Clear();
        Length = 0;
        if (controlPoints.Count < 2) return;
        placeholderPoints.Add(controlPoints[0].Position);
        for (var i = 1; i < controlPoints.Count; i++)
        {
            for (var j = 1; j <= Detail; j++)
            {
                var next = GetBezierInterpolatedPoint(controlPoints[i - 1], controlPoints[i], j / (float)Detail);
                Length += Vector3.Distance(placeholderPoints[^1], next);
                placeholderPoints.Add(next);
            }
        }
    }

    void BakePoints()
    {
        BakedPoints.Clear();
        if (Length == 0 || placeholderPoints.Count < 2) return;
        var count = (int)MathF.Ceiling(Length / IntervalInUnits);
        for (var i = 0; i <= count; i++) BakedPoints.Add(GetInterpolatedPoint(placeholderPoints, Length * i / count));
    }

    Vector3 GetInterpolatedPointBetweenControlPoint(List<Vector3> points, int from, int to, float t) =>
        GetInterpolatedPoint(points, GetLenghtBetweenControlPoints(0, from) + (GetLenghtBetweenControlPoints(from, to) * t));

    float GetLenghtBetweenControlPoints(int from, int to)
    {
        var length = 0f;
        for (var i = from * Detail; i < to * Detail; i++) length += Vector3.Distance(placeholderPoints[i], placeholderPoints[i + 1]);
        return length;
    }

    /// <summary>The height of the box that holds all baked points and the origin.</summary>
    float GetHeight()
    {
        var (bottom, top) = (0f, 0f);
        foreach (var point in BakedPoints) (bottom, top) = (MathF.Min(bottom, point.Y), MathF.Max(top, point.Y));
        return top - bottom;
    }
}
