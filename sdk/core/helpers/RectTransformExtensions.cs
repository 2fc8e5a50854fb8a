using System.Numerics;
using Engine;

namespace Kestrune.Platform.Extra;

/// <summary>Finds where an element of a canvas is in the world.</summary>
public static class RectTransformExtensions
{
    /// <summary>The place that an element takes in the world.</summary>
    public static Box GetWorldRect(this FlatTransform element)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        element.GetWorldCorners(corners);
        return new Box(corners[0].X, corners[0].Y, corners[2].X - corners[0].X, corners[2].Y - corners[0].Y);
    }
}
