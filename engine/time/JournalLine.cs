namespace Engine;

public enum JournalKind
{
    Info,
    Warning,
    Error,
    Exception,
}

public sealed record JournalLine(JournalKind Kind, string Text, Exception? Error = null)
{
    public override string ToString() => Error == null ? Text : $"{Text}{Environment.NewLine}{Error}";
}
