namespace Platform;

/// <summary>The event service could not do what it was asked.</summary>
public sealed class FirebaseException(int errorCode, string message) : Exception(message)
{
    public int ErrorCode { get; } = errorCode;
}
