namespace KestRune.Network;

/// <summary>Whether an answer came and could be read.</summary>
public enum StatusCode
{
    Completed,

    /// <summary>No answer came, or none that makes sense.</summary>
    Failed,

    /// <summary>The server refused, or broke down.</summary>
    ServerError,
}
