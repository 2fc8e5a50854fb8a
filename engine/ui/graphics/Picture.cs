namespace Engine;

/// <summary>Shows a texture, or a plain colour without one.</summary>
public sealed class Picture : Graphic
{
    public Picture()
    {
    }

    public Picture(Texture texture) => Texture = texture;

    public Picture(Color color) => Tint = color;

    public Texture? Texture { get; set; }

    /// <summary>How much of it is shown, from the left, 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    protected internal override void Draw(FlatDrawing drawing)
    {
        var filled = Math.Clamp(FillAmount, 0, 1);
        if (filled == 0) return;
        var area = Place.Rect;
        drawing.Add(drawing.Start with
        {
            Kind = FlatKind.Picture,
            Texture = Texture,
            Area = area with { Width = area.Width * filled },
            Part = new(0, 0, filled, 1),
        });
    }
}
