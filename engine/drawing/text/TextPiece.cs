namespace Engine;

/// <summary>The smallest part of a line: one run of glyphs with the same colour, size and face.</summary>
sealed record TextPiece(GlyphRun Glyphs, Color Color, TextTone Tone, TextDirection Direction, bool Slanted)
{
    public float Width => Glyphs.Width;
}

/// <summary>Which way a piece is read. Numbers and signs follow what stands around them.</summary>
enum TextDirection
{
    Either,
    LeftToRight,
    RightToLeft,

    /// <summary>A space between two words.</summary>
    Gap,
}
