namespace Engine;

public enum WebResult
{
    InProgress,
    Success,

    /// <summary>No whole answer came: the server was not found, or the line broke.</summary>
    ConnectionError,

    /// <summary>The server answered, with a code of 400 or above.</summary>
    ProtocolError,
}
