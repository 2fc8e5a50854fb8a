namespace Kestrune.AgeVerification;

/// <summary>Decides once in a run whether the player's age has to be asked for, and keeps the outcome as attributes.</summary>
public interface IAgeVerificationService
{
    /// <summary>True from the start of the evaluation, not only after its end.</summary>
    bool IsInitialized { get; }

    AgeVerificationResult? LastResult { get; }

    IReadOnlyDictionary<string, string> CustomAttributes { get; }

    Task ReadyAsync { get; }

    Task<AgeVerificationInitResult> InitializeAsync(CancellationToken ct = default);

    Task DecorateAsync(
        IDictionary<string, string> target,
        TimeSpan? timeout = null,
        string? targetUrl = null,
        bool fullPayload = false,
        CancellationToken ct = default);
}
