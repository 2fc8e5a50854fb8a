namespace Engine;

/// <summary>A stretch of text that no line break may split, with the space before it. That space is dropped at the start of a line.</summary>
sealed class TextWord(TextPiece? gap, bool startsLine)
{
    public TextPiece? Gap { get; } = gap;

    /// <summary>A line break is written before this word.</summary>
    public bool StartsLine { get; } = startsLine;

    /// <summary>A line had better break here than before a word that goes on with a phrase, as most in Japanese do.</summary>
    public bool BeginsPhrase { get; init; } = true;

    public List<TextPiece> Pieces { get; } = [];

    public float Width { get; private set; }

    /// <summary>The largest font size in the word, relative to the text's own.</summary>
    public float Size { get; private set; }

    public float GapWidth => Gap?.Width ?? 0;

    public void Add(TextPiece piece)
    {
        Pieces.Add(piece);
        Width += piece.Width;
        Size = Math.Max(Size, piece.Tone.Size);
    }
}
