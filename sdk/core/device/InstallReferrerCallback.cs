namespace KestRune;

/// <summary>Receives the store's answer about the install, on whichever thread it comes.</summary>
public sealed class InstallReferrerCallback
{
    /// <summary>Raised with the text, a response code and whether a failure is worth a retry.</summary>
    public event Action<string, int, bool>? Completed;

    public void onCompleted(string result, int responseCode, bool isTransientFailure) =>
        Completed?.Invoke(result, responseCode, isTransientFailure);
}
