/*
 * Measures and paints one-line signs with an optional icon; the three public painters differ only
 * in the body colour they hand to Tag. Width and Tag each work out letter size, icon space and
 * padding from the height, so their factors must change together.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Small signs that hang on a frame. The text says what it is; the colour only helps.</summary>
sealed class Tags(Lettering letters)
{
    public void Here(SKCanvas canvas, SKRect area, in ControlFace face) => Tag(canvas, area, face, Palette.Emerald);

    public void Popular(SKCanvas canvas, SKRect area, in ControlFace face) => Tag(canvas, area, face, Palette.Navy);

    public void Offer(SKCanvas canvas, SKRect area, in ControlFace face) => Tag(canvas, area, face, Palette.Wine);

    public float Width(float height, in ControlFace face)
    {
        var size = height * 0.56f;
        var icon = face.Icon is null ? 0 : size * 1.41f;
        // At a height of 30 an icon takes about 23.7 and the padding 24. Tag's margins use 0.78 of
        // the height, which leaves the text a little spare room.
        return letters.Width(face.Text ?? "", letters.Words, size) + icon + (height * 0.8f);
    }

    void Tag(SKCanvas canvas, SKRect area, in ControlFace face, SKColor body)
    {
        var height = area.Height;
        var corner = Surfaces.Corner(height);
        canvas.Shadow(area, corner, 3, 5, 0.45f);
        canvas.Body(area, corner, VectorArt.Mixed(body, SKColors.White, 0.16f), body);
        canvas.Edge(area, corner, 1.2f, Palette.Hairline(0.9f, 0.9f));

        var size = height * 0.56f;
        var left = area.Left + (height * 0.4f);
        if (face.Icon is { } icon)
        {
            canvas.Icon(icon, left + (size * 0.525f), area.MidY, size * 1.05f, Palette.LightGold, 2);
            left += size * 1.41f;
        }

        letters.Write(canvas, face.Text, new(left, area.Top, area.Right - (height * 0.38f), area.Bottom), letters.Words, size, Palette.Ivory);
    }
}
