namespace KestRune.UI.DebugElements;

/// <summary>Shows a value; a touch copies it.</summary>
public sealed class Label : IElementModel
{
    /// <summary>With "{0}" where the value goes.</summary>
    public string LabelTextFormat { get; set; } = "{0}";

    public string TextToCopy { get; set; } = "";

    public Action? OnCopied { get; set; }
}
