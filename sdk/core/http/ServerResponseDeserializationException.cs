namespace KestRune.Network;

/// <summary>An answer that could not be read. Its stack trace begins with the endpoint that gave it.</summary>
public sealed class ServerResponseDeserializationException(string path, Exception error) : Exception
{
    readonly string message = error.Message;
    readonly string stackTrace = $"{path}\n{error.GetType().Name}\n{error.StackTrace}";

    public override string Message => message;

    public override string StackTrace => stackTrace;
}
