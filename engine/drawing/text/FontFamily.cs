namespace Engine;

/// <summary>Faces that belong together. A face that is left out is made from the nearest one.</summary>
public sealed record FontFamily(FontFace Words)
{
    public FontFace? Bold { get; init; }

    public FontFace? Italic { get; init; }

    /// <summary>Sets the words that are numbers, if it is another face than that of the letters.</summary>
    public FontFace? Figures { get; init; }

    public FontFace? BoldFigures { get; init; }

    /// <summary>Size of those numbers beside the letters.</summary>
    public float FiguresSize { get; init; } = 0.92f;
}
