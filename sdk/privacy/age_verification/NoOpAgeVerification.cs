/*
 * Answers without asking anyone: the attributes are the shared empty set of
 * AgeVerificationService, the tasks are completed from the start, and DecorateAsync hands back the
 * target untouched, so callers can await it like an implementation that does ask.
 */
using Kestrune.AgeVerification;

namespace KestRune.AgeVerification;

/// <summary>For games and places where nobody asks for the player's age.</summary>
public sealed class NoOpAgeVerification : IAgeVerification
{
    public bool IsAvailable => false;

    public IReadOnlyDictionary<string, string> CustomAttributes => AgeVerificationService.EmptyAttrs;

    public Task ReadyAsync => Task.CompletedTask;

    public void Prewarm()
    {
    }

    public Task InitializeAsync(CancellationToken ct = default) => Task.CompletedTask;

    public Task DecorateAsync(
        IDictionary<string, string> target,
        TimeSpan? timeout = null,
        string? targetUrl = null,
        bool fullPayload = false,
        CancellationToken ct = default) =>
        Task.CompletedTask;
}
