namespace Engine;

/// <summary>How one text is set.</summary>
public readonly record struct TextFormat(TextRole Role)
{
    /// <summary>Size in design units; 0 is that of the role.</summary>
    public float Size { get; init; }

    /// <summary>If above 0, the text shrinks down to this size to fit its box.</summary>
    public float SmallestSize { get; init; }

    /// <summary>Another colour than that of the role.</summary>
    public Color? Color { get; init; }

    public TextAlign Align { get; init; }

    public TextPlace Place { get; init; }

    public TextFlow Flow { get; init; }

    /// <summary>The line spacing, as a multiple of the font size.</summary>
    public float Leading { get; init; } = 1.38f;

    /// <summary>Extra room between letters, as a fraction of the font size.</summary>
    public float Tracking { get; init; }

    /// <summary>A soft dark edge for text that stands on the table.</summary>
    public bool Shadow { get; init; }

    /// <summary>Shows tags as they are written, for what a player typed.</summary>
    public bool Verbatim { get; init; }

    internal float FullSize => Size > 0 ? Size : Role.Size;
}
