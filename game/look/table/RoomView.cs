using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>
/// What is seen of a room behind the table: lights and colours without sharp edges, as the eye has them while it looks at the
/// cards. Drawn in centimetres, the middle of the lower edge at the origin, which fades into the floor.
/// </summary>
static class RoomView
{
    const float Width = 130;
    const float Height = 26;
    const float Blur = 0.9f;
    const int PixelsPerCentimetre = 6;

    // From the far side of the rail, leaning back so that it faces the player.
    static readonly Vector3 Lower = new(0, -0.029f, -0.31f);
    static readonly Vector3 Upwards = new(0, 0.731f, -0.682f);

    public static Piece Behind(TableRoom room)
    {
        var (side, top) = (new Vector3(Width / 200, 0, 0), Lower + (Upwards * Height / 100));
        var sheet = new MeshBuilder().Sheet(top - side, top + side, Lower + side, Lower - side).ToMesh();
        var picture = new Texture(
            room.Name + "View", (int)Width * PixelsPerCentimetre, (int)Height * PixelsPerCentimetre,
            canvas => Paint(canvas, room), TextureUse.Surface);
        return new(sheet, TableMaterials.View(picture));
    }

    /// <summary>Arched windows with the last sun behind the trees, and palms between them.</summary>
    public static void Garden(SKCanvas canvas)
    {
        canvas.Wall(0x0F3029);
        foreach (var x in new[] { -44, -15, 15, 44 })
        {
            canvas.Block(x - 9, 1, 18, 22, 0x8DB9A2);
            canvas.Glow(x + 3, 9, 11, 7, 0xF6C77E);
            canvas.Block(x - 9, 1, 18, 5, 0x4B8069);
            canvas.Block(x - 9, 1, 18, 3, 0x24543F);
            foreach (var tree in new[] { -6, -1, 5 }) canvas.Glow(x + tree, 6, 1.3f, 4.5f, 0x24543F);
            for (var bar = -9; bar <= 9; bar += 6) canvas.Block(x + bar - 0.3f, 1, 0.6f, 22, 0x0B211C);
        }

        foreach (var x in new[] { -29, 0, 29 }) canvas.Glow(x, 4, 4, 9, 0x123F2E);
    }

    /// <summary>Books up to the ceiling, and a fire.</summary>
    public static void Library(SKCanvas canvas)
    {
        canvas.Wall(0x1E110A);
        uint[] bindings = [0x7E2430, 0x2C4F73, 0xA87838, 0x2F6B50, 0x8E3038, 0xC9B88E, 0x4A2A3C, 0x7A4A2A];
        for (var i = 0; i < 120; i++)
        {
            var x = (i * 1.08f) - 65;
            if (MathF.Abs(x) < 12) continue;
            canvas.Block(x, 2.5f, 0.95f, 5 + (i * 7 % 3), bindings[i * 5 % 8]);
            canvas.Block(x, 11.5f, 0.95f, 5 + (i * 5 % 3), bindings[i * 3 % 8]);
        }

        canvas.Glow(0, 4, 17, 9, 0xC8591E);
        canvas.Glow(0, 4, 6, 5, 0xFFC56B);
        foreach (var x in new[] { -21, 21 }) canvas.Glow(x, 1, 6, 8, 0x7A1E2C);
    }

    /// <summary>Dusk over the sea, lanterns on the balustrade and a string of bulbs.</summary>
    public static void Terrace(SKCanvas canvas)
    {
        canvas.Wall(0x4A3560);
        canvas.Block(-65, 6, 130, 4, 0xC87C66);
        canvas.Block(-65, 5, 130, 2.2f, 0xF0B878);
        canvas.Block(-65, 1.5f, 130, 3.5f, 0x5D4668);
        for (var x = -64; x < 65; x += 4) canvas.Block(x, 0, 1.8f, 4.4f, 0xB79FA8);
        foreach (var x in new[] { -34, -13, 13, 34 }) canvas.Glow(x, 6.5f, 3.4f, 4, 0xFFCF83);
        for (var x = -60; x <= 60; x += 6) canvas.Glow(x, 13 + (MathF.Cos(x / 9.5f) * 1.6f), 1.2f, 1.2f, 0xFFE0A4);
    }

    /// <summary>A tall window with the moon, heavy curtains and candles.</summary>
    public static void MusicRoom(SKCanvas canvas)
    {
        canvas.Wall(0x35173A);
        canvas.Block(-10, 0, 20, 26, 0x4C6A8C);
        canvas.Glow(3, 9, 4, 4, 0xF0EBDC);
        foreach (var side in new[] { -1, 1 })
        {
            for (var fold = 0; fold < 5; fold++)
            {
                canvas.Block((side * (11 + (fold * 1.9f))) - 0.9f, 0, 1.5f, 26, fold % 2 == 0 ? 0x8E2138u : 0x5A1428u);
            }
        }

        canvas.Block(-50, 0, 22, 7, 0x0D090D);
        canvas.Block(-50, 2.5f, 22, 0.8f, 0xC9B88E);
        foreach (var x in new[] { 27, 31, 35, -24, 52 }) canvas.Glow(x, 7.5f - (x % 2), 1.9f, 2.8f, 0xFFC873);
    }

    /// <summary>A dome that is open to the stars, and brass instruments.</summary>
    public static void Observatory(SKCanvas canvas)
    {
        canvas.Wall(0x132650);
        canvas.Block(-65, 0, 130, 3, 0x33241B);
        canvas.Block(-65, 3, 130, 0.5f, 0xC79A45);
        canvas.Glow(0, 13, 13, 16, 0x6E94CC);
        for (var i = 0; i < 26; i++) canvas.Glow((i * 37 % 28) - 14, 4 + (i * 23 % 17), 0.6f, 0.6f, 0xF4F7FF);
        foreach (var x in new[] { -30, 29 })
        {
            canvas.Glow(x, 7, 5, 5, 0x8A6428);
            canvas.Glow(x, 7.5f, 2, 2, 0xF0CE86);
        }
    }

    static void Paint(SKCanvas canvas, TableRoom room)
    {
        using var soft = SKImageFilter.CreateBlur(Blur * PixelsPerCentimetre, Blur * PixelsPerCentimetre, SKShaderTileMode.Clamp);
        using var layer = new SKPaint { ImageFilter = soft };
        canvas.Save();
        canvas.SaveLayer(layer);
        canvas.Scale(PixelsPerCentimetre, -PixelsPerCentimetre);
        canvas.Translate(Width / 2, -Height);
        room.View(canvas);
        canvas.Restore();
        canvas.Restore();

        // Away from the floor.
        using var fade = SKShader.CreateLinearGradient(
            new(0, Height * PixelsPerCentimetre), new(0, (Height - 4) * PixelsPerCentimetre),
            [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
        using var shown = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(shown);
    }

    static void Wall(this SKCanvas canvas, uint colour) => canvas.Block(-Width / 2, 0, Width, Height, colour);

    static void Block(this SKCanvas canvas, float x, float y, float width, float height, uint colour)
    {
        using var paint = VectorArt.Filled(VectorArt.Hex(colour));
        canvas.DrawRect(x, y, width, height, paint);
    }

    static void Glow(this SKCanvas canvas, float x, float y, float radiusX, float radiusY, uint colour)
    {
        using var shader = SKShader.CreateRadialGradient(
            new(0, 0), 1, [VectorArt.Hex(colour), VectorArt.Hex(colour, 110), VectorArt.Hex(colour, 0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(radiusX, radiusY);
        canvas.DrawCircle(0, 0, 1, paint);
        canvas.Restore();
    }
}
