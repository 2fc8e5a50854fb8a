/*
 * Paints the surfaces, labels and icons of buttons in their different states, and measures how
 * wide a labelled button wants to be. A painter draws the body first and the label or icon over
 * it; Primary and Quiet share Label for that. QuietBody stands apart from the letters, so that
 * Icon and the level bar in Bars can use it as well. LetterSize serves both Width and Label, which
 * keeps the measured and the painted text at the same size.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints the buttons.</summary>
sealed class Buttons(Lettering letters)
{
    // The label sinks with the surface.
    const float Sink = 1.5f;

    public void Primary(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var corner = Surfaces.Corner(area.Height);
        if (face.State == ControlState.Disabled) DisabledBody(canvas, area, corner);
        else if (face.State == ControlState.Pressed) PressedGold(canvas, area, corner);
        else Gold(canvas, area, corner, face.State == ControlState.Hovered);
        Label(canvas, area, face, Palette.OnGold, Palette.OnGold);
    }

    public void Quiet(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        QuietBody(canvas, area, face.State, face.OnTable);
        Label(canvas, area, face, Ink(face.State), Palette.LightGold);
    }

    public void Icon(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        QuietBody(canvas, area, face.State, face.OnTable);
        if (face.Icon is null) return;
        var size = Math.Min(area.Width, area.Height) * 0.46f;
        canvas.Icon(face.Icon, area.MidX, area.MidY + SinkOf(face.State), size, Ink(face.State));
    }

    /// <summary>Has no body of its own, so that it never competes with a sheet's buttons.</summary>
    public void Close(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var corner = Surfaces.Corner(area.Height);
        // A disabled button gets the resting surface here; only the ink of its icon shows the
        // difference.
        canvas.Body(area, corner, face.State switch
        {
            ControlState.Pressed => Palette.Dark(0.42f),
            ControlState.Hovered => Palette.Light(0.12f),
            _ => Palette.Light(0.055f),
        });
        canvas.Edge(area, corner, 1.1f, Palette.Light(0.1f));
        canvas.Icon(face.Icon ?? "close", area.MidX, area.MidY + SinkOf(face.State), area.Height * 0.4f, Ink(face.State), 1.8f);
    }

    /// <summary>An icon inside a larger area to press, for buttons that only explain.</summary>
    public void Info(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var ink = face.State is ControlState.Hovered or ControlState.Pressed ? Palette.Ivory : Palette.Quiet.Faded(0.9f);
        canvas.Icon(face.Icon ?? "info", area.MidX, area.MidY + SinkOf(face.State), area.Height * 0.45f, ink);
    }

    /// <summary>The light of the bet ring, for a button.</summary>
    public static void Halo(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var corner = Surfaces.Corner(area.Height);
        using var shape = new SKRoundRect(area, corner);
        canvas.Save();
        // Cuts the button's own shape out, so that the glow lies around it and does not tint its
        // surface. Restore must follow, or later drawing would be cut as well.
        canvas.ClipRoundRect(shape, SKClipOperation.Difference, true);
        // A negative inset enlarges the area; the corner grows by the same 6, which keeps the
        // curves parallel.
        canvas.Glow(area.Inset(-6), corner + 6, 14, Palette.Gold);
        canvas.Glow(area.Inset(-3), corner + 3, 4, Palette.LightGold);
        canvas.Restore();
    }

    public float Width(float height, in ControlFace face)
    {
        var size = LetterSize(height, face);
        // The 1.44 is the icon's 1.02 plus the gap's 0.42 from Label; if those change, this must
        // too. At height 100 without a set text size the letters are 40, so the icon adds 57.6 and
        // the margins 90.
        var icon = face.Icon is null ? 0 : size * 1.44f;
        return letters.Width(face.Text ?? "", letters.Words, size) + icon + (height * 0.9f);
    }

    public static void QuietBody(SKCanvas canvas, SKRect area, ControlState state, bool glass)
    {
        var corner = Surfaces.Corner(area.Height);
        if (state == ControlState.Disabled)
        {
            DisabledBody(canvas, area, corner);
            return;
        }

        var hovered = state == ControlState.Hovered;
        var pressed = state == ControlState.Pressed;
        if (glass)
        {
            // On glass the state shows as a thin layer over the pane, and the return skips the
            // shadow, gleam and edge of the solid body.
            canvas.Glass(area, corner, 120, hovered ? 1 : 0.62f);
            if (hovered) canvas.Body(area, corner, Palette.Light(0.1f), Palette.Light(0.05f));
            if (pressed) canvas.Body(area, corner, Palette.Dark(0.5f), Palette.Dark(0.3f));
            return;
        }

        // A pressed button loses its shadow and its gleam, so that it seems to lie flat. The
        // shadow comes first because the body has to cover it.
        if (!pressed) canvas.Shadow(area, corner, 4, 7, 0.36f);
        canvas.Body(area, corner, state switch
        {
            ControlState.Pressed => [VectorArt.Hex(0x060A09), VectorArt.Hex(0x111917)],
            ControlState.Hovered => [VectorArt.Hex(0x33423C), VectorArt.Hex(0x1D2824)],
            _ => [VectorArt.Hex(0x25312C), VectorArt.Hex(0x131B18)],
        });
        if (!pressed) canvas.Gleam(area, corner, 0.17f);
        canvas.Edge(area, corner, hovered ? 1.6f : 1.3f, hovered ? Palette.Hairline(0.95f, 0.95f) : Palette.Hairline(0.66f, 0.62f));
    }

    static void Gold(SKCanvas canvas, SKRect area, float corner, bool hovered)
    {
        var below = area;
        // SKRect is a struct, so this moves a copy and leaves the area where it was.
        below.Offset(0, 6);
        canvas.Glow(below, corner, 10, Palette.Dark(0.59f));
        canvas.Glow(area, corner, 14, Palette.Gold.Faded(0.27f));
        using (var shader = SKShader.CreateLinearGradient(
            new(0, area.Top),
            new(0, area.Bottom),
            [Palette.LightGold, VectorArt.Hex(0xDDB463), VectorArt.Hex(0xC4933F)],
            [0, 0.45f, 1],
            SKShaderTileMode.Clamp))
        {
            using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = shader };
            canvas.DrawRoundRect(area, corner, corner, paint);
        }

        // Moved in by half a unit, with the corner reduced by as much, so that the line follows
        // the outline.
        canvas.Edge(area.Inset(0.5f), corner - 0.5f, 1.4f, VectorArt.Hex(0xFFF3CF, 230), VectorArt.Hex(0x8A5F1E, 160));
        if (hovered) canvas.Body(area, corner, Palette.Light(0.3f), Palette.Light(0.08f));
    }

    static void PressedGold(SKCanvas canvas, SKRect area, float corner)
    {
        // Runs from dark to light, the other way round than the raised gold, which makes the
        // surface look hollow.
        canvas.Body(area, corner, VectorArt.Hex(0xB5842F), VectorArt.Hex(0xCDA04D), VectorArt.Hex(0xD6AE62));
        canvas.Edge(area, corner, 1.6f, VectorArt.Hex(0x6E4A16), Palette.LightGold);
        canvas.Inside(area, corner, inside =>
        {
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
            using var paint = new SKPaint { IsAntialias = true, Color = Palette.Dark(0.34f), IsStroke = true, StrokeWidth = 9, MaskFilter = soft };
            // Casts an inner shadow from above. The stroke is 9 wide, so at the top and sides, 3
            // outside, it reaches 1.5 into the button; at the bottom, 9 outside, only its blur
            // comes near. Inside cuts off the rest.
            inside.DrawRoundRect(new(area.Left - 3, area.Top - 3, area.Right + 3, area.Bottom + 9), corner, corner, paint);
        });
    }

    static void DisabledBody(SKCanvas canvas, SKRect area, float corner)
    {
        canvas.Body(area, corner, Palette.Light(0.035f));
        canvas.Edge(area, corner, 1.2f, Palette.Light(0.13f));
    }

    void Label(SKCanvas canvas, SKRect area, in ControlFace face, SKColor ink, SKColor iconInk)
    {
        // Overrides both colours of the caller, so that text and icon fade together.
        if (face.State == ControlState.Disabled) ink = iconInk = Ink(face.State);
        var size = LetterSize(area.Height, face);
        var y = area.MidY + SinkOf(face.State);

        // Low enough that a label of two lines keeps clear of the edges.
        var (side, half) = (area.Height * 0.16f, area.Height * 0.37f);
        // Built around y, not the middle of the area, so the room sinks with a pressed button.
        var room = new SKRect(area.Left + side, y - half, area.Right - side, y + half);
        if (face.Icon is null)
        {
            letters.Write(canvas, face.Text, room, letters.Words, size, ink, TextAlign.Middle);
            return;
        }

        // An icon without text is drawn larger and needs no gap, which leaves it exactly in the
        // middle.
        var (icon, gap) = string.IsNullOrEmpty(face.Text) ? (size * 1.2f, 0) : (size * 1.02f, size * 0.42f);
        // The text gets at most what icon and gap leave over, then all three are centred as one
        // group. On a button of 300 by 100 with letters of 40 that is 210.4 of 268; a text 100
        // wide makes a group of 157.6, which starts 78.8 left of the middle.
        var width = Math.Min(letters.Width(face.Text ?? "", letters.Words, size), room.Width - icon - gap);
        var left = area.MidX - ((width + icon + gap) / 2);
        canvas.Icon(face.Icon, left + (icon / 2), y, icon, iconInk, 1.9f);
        letters.Write(canvas, face.Text, new(left + icon + gap, room.Top, left + icon + gap + width, room.Bottom), letters.Words, size, ink);
    }

    /// <summary>
    /// A size set on the face wins; otherwise the letters take two fifths of the height.
    /// </summary>
    static float LetterSize(float height, in ControlFace face) => face.TextSizeOr(height * 0.4f);

    static float SinkOf(ControlState state) => state == ControlState.Pressed ? Sink : 0;

    static SKColor Ink(ControlState state) => state switch
    {
        ControlState.Disabled => Palette.Quiet.Faded(0.5f),
        ControlState.Pressed => Palette.Quiet,
        _ => Palette.Ivory,
    };
}
