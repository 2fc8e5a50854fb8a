using System.Numerics;

namespace Engine;

/// <summary>Shows the blurred table behind a control.</summary>
public sealed class GlassPane : Graphic
{
    public float Radius { get; set; }

    /// <summary>How much of each side it takes to fade out, 0 to 0.5.</summary>
    public float SideFade { get; set; }

    /// <summary>How much of the light it takes, 0 to 1. A dark picture over it would do the same, but in steps.</summary>
    public float Darkness { get; set; }

    protected internal override void Draw(FlatDrawing drawing) => drawing.Add(drawing.Start with
    {
        Kind = FlatKind.Glass,
        Area = Place.Rect,
        Radius = Radius,
        SideFade = SideFade,
        Tint = drawing.Start.Tint * new Vector4(new(1 - Darkness), 1),
    });
}
