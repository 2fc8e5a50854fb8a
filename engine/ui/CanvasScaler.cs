using System.Numerics;

namespace Engine;

/// <summary>
/// Gives an outermost canvas units of its own, so that a screen is laid out once for windows of every size.
/// </summary>
public sealed class CanvasScaler : Component
{
    /// <summary>So many units fit into the window both ways: a wide one is 1000 high, a tall one 900 wide.</summary>
    public Vector2 ReferenceResolution { get; set; } = new(900, 1000);

    /// <summary>Between 0, where the width alone counts, and 1, where the height does. Without it the reference always fits.</summary>
    public float? Match { get; set; }

    internal float PixelsPerUnit(Vector2 window)
    {
        var fit = window / ReferenceResolution;
        var scale = Match is { } match ? MathF.Pow(fit.X, 1 - match) * MathF.Pow(fit.Y, match) : Math.Min(fit.X, fit.Y);
        return Math.Max(scale, 0.01f);
    }
}
