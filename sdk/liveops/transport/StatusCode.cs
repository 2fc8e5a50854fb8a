namespace KestRune.LiveOps;

/// <summary>Whether an answer came and could be read.</summary>
public enum StatusCode
{
    Completed,
    Failed,
    ServerError,
}
