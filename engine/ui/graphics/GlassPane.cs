namespace Engine;

/// <summary>Shows the blurred table behind a control.</summary>
public sealed class GlassPane : Graphic
{
    public float Radius { get; set; }

    /// <summary>How much of each side it takes to fade out, 0 to 0.5.</summary>
    public float SideFade { get; set; }

    protected internal override void Draw(FlatDrawing drawing) =>
        drawing.Add(drawing.Start with { Kind = FlatKind.Glass, Area = Place.Rect, Radius = Radius, SideFade = SideFade });
}
