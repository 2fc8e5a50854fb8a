namespace Engine;

/// <summary>What a text does when it is wider than its box.</summary>
public enum TextFlow
{
    /// <summary>Runs on; only written line breaks count.</summary>
    Line,

    /// <summary>Breaks between words into lines as even as possible.</summary>
    Paragraph,

    /// <summary>Fills each line before it begins the next; for longer texts.</summary>
    Prose,

    /// <summary>Shrinks to four fifths, then breaks into two lines; for the names on controls.</summary>
    Label,
}
