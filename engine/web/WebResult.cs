namespace Engine;

/// <summary>How a web request has gone.</summary>
public enum WebResult
{
    InProgress,
    Success,

    /// <summary>No complete answer came: the server was not found, or the connection broke.</summary>
    ConnectionError,

    /// <summary>The server answered, with a code of 400 or above.</summary>
    ProtocolError,
}
