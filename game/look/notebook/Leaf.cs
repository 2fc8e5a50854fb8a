using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>The shape of a leaf of the notebook, lying or turning. Metres, from the middle of the spine on the cloth.</summary>
public static class Leaf
{
    public const float Width = 0.170f;
    public const float Height = 0.230f;
    public const float Cover = 0.0034f;

    // How thick the two piles of leaves are.
    public const float LeftPile = 0.0034f;
    public const float RightPile = 0.0095f;

    const float Corner = 0.006f;

    /// <summary>Within about this distance from the spine a leaf climbs onto its pile.</summary>
    const float Climb = 0.0062f;

    /// <summary>Where the leaf is cut into strips: closely at the spine, where it bends most, and around its corners.</summary>
    internal static readonly float[] Cuts =
    [
        .. Enumerable.Range(0, 41).Select(static cut => (Width - Corner) * MathF.Pow(cut / 40f, 1.7f)),
        .. Enumerable.Range(1, 6).Select(static cut => Width - Corner + (Corner * MathF.Sin(cut / 6f * MathF.PI / 2))),
    ];

    /// <summary>From the middle of the leaf to its upper or lower edge.</summary>
    internal static float HalfHeightAt(float fromSpine)
    {
        var intoCorner = MathF.Max(0, fromSpine - (Width - Corner));
        return (Height / 2) - Corner + MathF.Sqrt(MathF.Max(0, (Corner * Corner) - (intoCorner * intoCorner)));
    }

    /// <summary>The leaf seen from the player's edge, one point for each cut. It lies on the right pile at 0 and on the left one at 1.</summary>
    internal static Vector2[] Curve(float turned)
    {
        var curve = new Vector2[Cuts.Length];
        curve[0] = new(0, Cover);
        for (var i = 1; i < curve.Length; i++)
        {
            var middle = (Cuts[i - 1] + Cuts[i]) / 2;
            var (right, left) = (Slope(middle, RightPile), Slope(middle, LeftPile));

            // The outer edge leads, and the part at the spine follows.
            var part = Grain.Step(0, 1, (1.35f * turned) - (0.35f * (1 - (middle / Width))));
            var (sine, cosine) = MathF.SinCos(float.Lerp(right, MathF.PI - left, part));
            var length = (Cuts[i] - Cuts[i - 1]) / float.Lerp(MathF.Cos(right), MathF.Cos(left), part);
            curve[i] = curve[i - 1] + (new Vector2(cosine, sine) * length);
        }
        return curve;
    }

    /// <summary>One side of the leaf: the front is a right page, the back a left one.</summary>
    internal static Mesh Side(float turned, bool front, float lift = 0)
    {
        var curve = Curve(turned);
        var builder = new MeshBuilder();
        for (var i = 0; i < curve.Length; i++)
        {
            var way = curve[Math.Min(i + 1, curve.Length - 1)] - curve[Math.Max(i - 1, 0)];
            var normal = new Vector3(-way.Y, way.X, 0) * (front ? 1 : -1);
            var across = front ? Cuts[i] / Width : 1 - (Cuts[i] / Width);
            var half = HalfHeightAt(Cuts[i]);
            var top = builder.Corner(new(curve[i].X, curve[i].Y + lift, -half), normal, new(across, 0.5f - (half / Height)));
            var bottom = builder.Corner(new(curve[i].X, curve[i].Y + lift, half), normal, new(across, 0.5f + (half / Height)));
            if (i == 0) continue;
            if (front) builder.Quad(top - 2, bottom - 2, bottom, top);
            else builder.Quad(top - 2, top, bottom, bottom - 2);
        }
        return builder.ToMesh();
    }

    static float Slope(float fromSpine, float pile) => MathF.Atan(pile / Climb * MathF.Exp(-fromSpine / Climb));
}
