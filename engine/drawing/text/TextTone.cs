namespace Engine;

/// <summary>How tags change a stretch of a text.</summary>
readonly record struct TextTone()
{
    public Color? Color { get; init; }

    public byte? Alpha { get; init; }

    public bool Bold { get; init; }

    public bool Italic { get; init; }

    /// <summary>The font size, relative to the text's own.</summary>
    public float Size { get; init; } = 1;

    /// <summary>The fixed width of every character, as a fraction of the font size; 0 keeps their own widths.</summary>
    public float Cell { get; init; }

    public string? Link { get; init; }
}
