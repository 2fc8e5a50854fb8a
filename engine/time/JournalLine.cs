namespace Engine;

/// <summary>How serious a line of the journal is.</summary>
public enum JournalKind
{
    Info,
    Warning,
    Error,
    Exception,
}

/// <summary>One line of the journal, with the exception that it is about, if any.</summary>
public sealed record JournalLine(JournalKind Kind, string Text, Exception? Error = null)
{
    public override string ToString() => Error == null ? Text : $"{Text}{Environment.NewLine}{Error}";
}
