using Platform;

namespace KestRune.Analytics;

/// <summary>An error of Firebase with its code in the message, where the log shows it.</summary>
public sealed class FirebaseWrapperException(FirebaseException error) : Exception(Describe(error), error)
{
    static string Describe(FirebaseException error) =>
        $"ErrorCode: {error.ErrorCode} Message: \"{error.Message}\""
        + (error.InnerException is { } inner ? $" InnerMessage: \"{inner.Message}\"" : "");
}
