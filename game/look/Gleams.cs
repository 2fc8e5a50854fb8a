/*
 * Holds ready-made looks for rewards, each a stateless painter that builds its shaders anew on
 * every call. Warmth and Rays fill the largest circle that fits into their area and fade out
 * towards its rim. OverMedal works in the units of Medal.Shield and is clipped to it, so it only
 * fits when laid over a medal of the same area.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Glows and rays that draw the eye to a reward.</summary>
static class Gleams
{
    public static readonly ControlLook Rays = new(PaintRays);

    /// <summary>A bar of light that crosses a medal as Value goes from 0 to 1.</summary>
    public static readonly ControlLook OverMedal = new(PaintOverMedal);

    /// <summary>A faint golden glow on a sheet, behind what the player has won.</summary>
    public static readonly ControlLook Warmth = new(PaintWarmth);

    const int RayCount = 18;

    static void PaintWarmth(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var radius = Math.Min(area.Width, area.Height) / 2;
        // The last colour is fully clear, so the circle shows no edge. Dithering keeps such a
        // faint fall from showing bands.
        SKColor[] fall = [Palette.Gold.Faded(0.26f), Palette.Gold.Faded(0.1f), Palette.Gold.Faded(0)];
        using var glow = SKShader.CreateRadialGradient(new(area.MidX, area.MidY), radius, fall, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsDither = true, Shader = glow };
        canvas.DrawCircle(area.MidX, area.MidY, radius, paint);
    }

    static void PaintRays(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var radius = Math.Min(area.Width, area.Height) / 2;
        var (colors, places) = RaysAround();
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        SKColor[] fall = [SKColors.White, SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(45), SKColors.Transparent];
        using var rays = SKShader.CreateSweepGradient(new(0, 0), colors, places);
        using var fading = SKShader.CreateRadialGradient(new(0, 0), radius, fall, [0, 0.35f, 0.68f, 1], SKShaderTileMode.Clamp);
        // The sweep colours by angle, the radial one fades by distance. DstIn keeps the rays and
        // multiplies them by the alpha of the second shader, so the white in it never shows.
        using var both = SKShader.CreateCompose(rays, fading, SKBlendMode.DstIn);
        using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = both };
        canvas.DrawCircle(0, 0, radius, paint);
        canvas.Restore();
    }

    /// <summary>Rays of uneven width and strength, so that they look like light and not like a wheel.</summary>
    static (SKColor[] Colors, float[] Places) RaysAround()
    {
        const float between = 0.3f;
        // The first and the last stop have the same colour, or a seam would show where the sweep
        // closes.
        var colors = new List<SKColor> { Ray(between) };
        var places = new List<float> { 0 };
        for (var i = 0; i < RayCount; i++)
        {
            // Gradient stops must rise. The shifts of middle and half are small enough that
            // neighbouring rays don't overlap and that all stay between 0 and 1; check this before
            // making them larger. The first ray reaches from about 0.009 to 0.047.
            var middle = (i + 0.5f + (0.15f * MathF.Sin(i * 5))) / RayCount;
            var half = 0.019f + (0.004f * MathF.Sin(i * 3));
            var strength = 0.86f + (0.14f * MathF.Sin(i * 7));
            for (var step = -3; step <= 3; step++)
            {
                // Seven stops trace a squared cosine: 1 in the middle, then 0.75, 0.25 and 0 at
                // the edges. A strength of 0.86 thus gives 0.72 one step from the middle, and the
                // edges meet the level between the rays.
                places.Add(middle + (half * step / 3));
                colors.Add(Ray(between + ((strength - between) * MathF.Pow(MathF.Cos(step * MathF.PI / 6), 2))));
            }
        }

        return ([.. colors, Ray(between)], [.. places, 1]);

        // Only the alpha varies: 21 between the rays, at most 70 in them.
        static SKColor Ray(float strength) => VectorArt.Hex(0xFFE6B4, (byte)(70 * strength));
    }

    static void PaintOverMedal(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var way = face.Value;
        // At both ends nothing is painted, so the look can stay in place while no gleam runs.
        if (way is <= 0 or >= 1) return;
        // The height is 24 units, as in Medal. The bar's middle runs from -17 to 17 and is at 0
        // for a Value of 0.5. The shield reaches only 9.6 to each side, so the bar enters and
        // leaves unseen.
        canvas.At(area.MidX, area.MidY, () => canvas.Inside(Medal.Shield, () => canvas.At(-17 + (34 * way), 0, () =>
        {
            var light = VectorArt.Hex(0xFFF3D0);
            using var shader = Surfaces.Across(-4.5f, 4.5f, [light.WithAlpha(0), light.WithAlpha(150), light.WithAlpha(0)]);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            // Far longer than the shield, so that the ends of the tilted bar stay outside the
            // clip.
            canvas.DrawRect(-4.5f, -20, 9, 40, paint);
        }, degrees: 18)), area.Height / 24);
    }
}
