namespace Engine;

/// <summary>How tags change a stretch of a text.</summary>
readonly record struct TextTone()
{
    public Color? Color { get; init; }

    public byte? Alpha { get; init; }

    public bool Bold { get; init; }

    public bool Italic { get; init; }

    /// <summary>A part of the text's own size.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Width of the cell around every character, as a part of the size; 0 leaves each its own.</summary>
    public float Cell { get; init; }

    public string? Link { get; init; }
}
