namespace Engine;

/// <summary>
/// Decides for which size a picture is painted: for that at which it rests. While it grows or shrinks the last one is drawn
/// larger or smaller, since painting takes too long for every frame of a motion.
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
