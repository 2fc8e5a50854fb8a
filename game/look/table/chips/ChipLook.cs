using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The colours of one kind of chip: ten bodies, each with an ivory, a black and a gold centre.</summary>
sealed record ChipLook(SKColor Body, SKColor Insert, SKColor Stripe, SKColor Ring, SKColor Centre, SKColor CentreEdge, SKColor Ink)
{
    public const int Count = 30;

    static readonly SKColor Ivory = VectorArt.Hex(0xF4EEDF);

    // Body, inserts, stripe, and how far the ink on an ivory centre is darker than the body.
    static readonly (uint Body, uint Insert, uint Stripe, float Darker)[] Bodies =
    [
        (0xDAD2C0, 0x2B5AA6, 0xF4EEDF, 0.22f),
        (0x2A56A0, 0xF1EAD8, 0xC9A04C, 0.22f),
        (0xA92733, 0xF1EAD8, 0x2A2B33, 0.22f),
        (0xD5772C, 0xF1EAD8, 0x2A2B33, 0.42f),
        (0x24262D, 0xF1EAD8, 0xC9A04C, 0.22f),
        (0x694195, 0xF1EAD8, 0xC9A04C, 0.22f),
        (0xC05078, 0xF1EAD8, 0x2A2B33, 0.22f),
        (0xD9AE45, 0x24262D, 0xF4EEDF, 0.62f),
        (0x3B8FB5, 0xF1EAD8, 0x1B2A4A, 0.42f),
        (0x74432A, 0xE9C67C, 0x24262D, 0.22f),
    ];

    public static ChipLook Of(int number)
    {
        var (bodyHex, insertHex, stripeHex, darker) = Bodies[number % Bodies.Length];
        var (body, insert, stripe) = (VectorArt.Hex(bodyHex), VectorArt.Hex(insertHex), VectorArt.Hex(stripeHex));
        var ring = stripe == Ivory ? insert : stripe;

        // On the pale body the number takes the colour of the inserts.
        var ink = VectorArt.Mixed(number % Bodies.Length == 0 ? insert : body, SKColors.Black, darker);
        return (number / Bodies.Length) switch
        {
            0 => new(body, insert, stripe, ring, VectorArt.Hex(0xFBF6E9), VectorArt.Hex(0xF2EAD7), ink),
            1 => new(body, insert, stripe, VectorArt.Hex(0xDDB463), VectorArt.Hex(0x2A2C33), VectorArt.Hex(0x16171C), VectorArt.Hex(0xF6EBCF)),
            _ => new(body, insert, stripe, VectorArt.Hex(0x20160A), VectorArt.Hex(0xF2D591), VectorArt.Hex(0xCF9F47), VectorArt.Hex(0x20160A)),
        };
    }
}
