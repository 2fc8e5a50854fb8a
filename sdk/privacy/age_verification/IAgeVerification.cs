namespace KestRune.AgeVerification;

/// <summary>Finds out whether the player's age matters, and tells the servers what came of it.</summary>
public interface IAgeVerification
{
    bool IsAvailable { get; }

    /// <summary>The few attributes that go with every request; none where the age does not matter.</summary>
    IReadOnlyDictionary<string, string> CustomAttributes { get; }

    /// <summary>Ends when it is decided what holds for this start.</summary>
    Task ReadyAsync { get; }

    void Prewarm();

    /// <summary>Starts once; later calls give the task of the first.</summary>
    Task InitializeAsync(CancellationToken ct = default);

    /// <summary>Adds what is known to the attributes of a request. Past the time limit they stay as they are.</summary>
    /// <param name="targetUrl">Who gets them, for the log.</param>
    /// <param name="fullPayload">All there is to know, or only the least.</param>
    Task DecorateAsync(
        IDictionary<string, string> target,
        TimeSpan? timeout = null,
        string? targetUrl = null,
        bool fullPayload = false,
        CancellationToken ct = default);
}
