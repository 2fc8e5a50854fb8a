namespace Engine;

/// <summary>Faces that belong together. A face that is left out is made from the nearest one.</summary>
public sealed record FontFamily(FontFace Words)
{
    public FontFace? Bold { get; init; }

    public FontFace? Italic { get; init; }

    /// <summary>The face for numbers, if it differs from that of the letters.</summary>
    public FontFace? Figures { get; init; }

    public FontFace? BoldFigures { get; init; }

    /// <summary>The size of those numbers relative to the letters.</summary>
    public float FiguresSize { get; init; } = 0.92f;
}
