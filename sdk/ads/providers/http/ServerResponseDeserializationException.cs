namespace Kestrune.Ads.Http;

/// <summary>An answer of an ads server that could not be read. Its trace begins with the endpoint, so that reports are grouped by it.</summary>
public sealed class ServerResponseDeserializationException(string endpoint, Exception cause) : Exception(cause.Message)
{
    public override string StackTrace { get; } = string.Join('\n', endpoint, cause.GetType().Name, cause.StackTrace);
}
