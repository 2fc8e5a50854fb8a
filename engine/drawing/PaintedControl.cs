using SkiaSharp;

namespace Engine;

/// <summary>The picture of one control, painted again only when the control looks different.</summary>
public sealed class PaintedControl(string name)
{
    ControlLook? look;
    ControlFace face;
    float scale;
    int width;
    int height;

    /// <summary>Null before the first <see cref="Show"/>.</summary>
    public Texture? Texture { get; private set; }

    /// <summary>How many pixels the picture reaches over each edge of the control.</summary>
    public int Margin { get; private set; }

    /// <summary>
    /// Brings the picture up to date. The control is that many design units large; <paramref name="pixelsPerUnit"/> tells how
    /// large a unit is in the window.
    /// </summary>
    public Texture Show(ControlLook newLook, float unitsWide, float unitsHigh, float pixelsPerUnit, in ControlFace newFace)
    {
        var pixelsWide = Math.Max(1, (int)MathF.Round(unitsWide * pixelsPerUnit));
        var pixelsHigh = Math.Max(1, (int)MathF.Round(unitsHigh * pixelsPerUnit));
        if (Texture is not null && newLook == look && pixelsWide == width && pixelsHigh == height
            && pixelsPerUnit == scale && newFace == face)
        {
            return Texture;
        }

        (look, width, height, scale, face) = (newLook, pixelsWide, pixelsHigh, pixelsPerUnit, newFace);
        return Changed(newLook, newFace, pixelsPerUnit);
    }

    // A method of its own, because a method with a lambda allocates its captured variables on every call.
    Texture Changed(ControlLook lookNow, ControlFace faceNow, float unit)
    {
        var area = new SKRect(0, 0, width / unit, height / unit);
        var margin = (int)MathF.Ceiling(lookNow.Reach * unit);
        void Paint(SKCanvas canvas)
        {
            canvas.Translate(margin, margin);
            canvas.Scale(unit);
            lookNow.Paint(canvas, area, faceNow);
        }

        Margin = margin;
        if (Texture is null) Texture = new(name, width + (2 * margin), height + (2 * margin), Paint);
        else Texture.Repaint(width + (2 * margin), height + (2 * margin), Paint);
        return Texture;
    }
}
