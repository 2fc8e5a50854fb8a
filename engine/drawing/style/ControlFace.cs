namespace Engine;

/// <summary>Everything that one control shows. Two equal faces look the same, so a control is painted again only when its face changes.</summary>
public readonly record struct ControlFace
{
    public ControlState State { get; init; }

    public string? Text { get; init; }

    /// <summary>A second text: a value at the right of a row, a line below a title, an error below a field.</summary>
    public string? Detail { get; init; }

    /// <summary>The name of an icon of the style.</summary>
    public string? Icon { get; init; }

    /// <summary>The name of an icon at the far end, such as the arrow of a row that leads on.</summary>
    public string? Mark { get; init; }

    /// <summary>Characters of the typed text that stand behind the caret.</summary>
    public int BehindCaret { get; init; }

    /// <summary>The typed text is marked as a whole, and the next key replaces it.</summary>
    public bool Marked { get; init; }

    /// <summary>Switched on, chosen, open or complete.</summary>
    public bool On { get; init; }

    /// <summary>How far a slider or a bar is filled, or how far a switch has moved, 0 to 1. Some looks give it another meaning.</summary>
    public float Value { get; init; }

    /// <summary>Stands on the table, above blurred glass, and not on a sheet.</summary>
    public bool OnTable { get; init; }

    /// <summary>It is the first control of its group.</summary>
    public bool First { get; init; }

    /// <summary>It is the last control of its group.</summary>
    public bool Last { get; init; }

    /// <summary>Size of the letters in design units; 0 lets the control choose.</summary>
    public float TextSize { get; init; }

    public float TextSizeOr(float usual) => TextSize > 0 ? TextSize : usual;
}
