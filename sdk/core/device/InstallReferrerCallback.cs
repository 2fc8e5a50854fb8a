namespace KestRune;

/// <summary>Hears the store's answer about the install, on whichever thread it comes.</summary>
public sealed class InstallReferrerCallback
{
    /// <summary>The text, a response code and whether the failure may pass.</summary>
    public event Action<string, int, bool>? Completed;

    public void onCompleted(string result, int responseCode, bool isTransientFailure) =>
        Completed?.Invoke(result, responseCode, isTransientFailure);
}
