namespace Engine;

/// <summary>
/// Decides at which scale a picture is painted: the one at which it comes to rest. While it grows or shrinks the last picture is scaled,
/// since painting is too slow for every frame of a motion.
/// </summary>
struct PaintedSize
{
    const int FramesAtRest = 3;

    float painted;
    float rest;
    float seen;
    int still;

    /// <summary>Pixels for each unit to paint with.</summary>
    public float Next(FlatDrawing drawing)
    {
        var now = drawing.PixelsPerUnit;
        still = now == seen ? still + 1 : 0;
        seen = now;
        var restChanged = rest != drawing.RestingPixelsPerUnit;
        rest = drawing.RestingPixelsPerUnit;
        if (restChanged || MathF.Abs(now - rest) < rest * 1e-3f) painted = rest;
        else if (still >= FramesAtRest) painted = now;
        return painted;
    }
}
