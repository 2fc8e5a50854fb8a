namespace KestRune.AgeVerification;

/// <summary>Finds out whether the player's age matters, and tells the servers what came of it.</summary>
public interface IAgeVerification
{
    bool IsAvailable { get; }

    void Prewarm();

    /// <summary>Starts once; later calls give the task of the first.</summary>
    Task InitializeAsync(CancellationToken cancellationToken = default);

    /// <summary>Ends when it is decided what holds for this start.</summary>
    Task ReadyAsync();

    /// <summary>Adds what is known to the attributes of a request. Past the time limit they stay as they are.</summary>
    /// <param name="targetUrl">Who gets them, for the log.</param>
    /// <param name="fullPayload">All there is to know, or only the least.</param>
    Task DecorateAsync(
        IDictionary<string, string> target,
        TimeSpan? timeout = null,
        string? targetUrl = null,
        bool fullPayload = true,
        CancellationToken ct = default);
}
