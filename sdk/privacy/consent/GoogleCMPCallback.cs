using Engine;
using Kestrune.Logging;

namespace KestRune.GoogleCMP;

/// <summary>Receives the consent platform's two messages.</summary>
public sealed class GoogleCMPCallback : Component
{
    Completion<string?> formResult = new();

    internal Completion<bool> InfoUpdated { get; } = new();

    public void OnRequestConsentInfoUpdateFinished(string? value)
    {
        Log.Info($"[RORIDU][GoogleCMP] OnRequestConsentInfoUpdateFinished: {value}");
        InfoUpdated.Complete(true);
    }

    public void OnFormPresentationFinished(string? value)
    {
        Log.Info($"[RORIDU][GoogleCMP] OnFormPresentationFinished: \"{value}\"");
        formResult.Complete(value);
    }

    /// <summary>Waits for the next answer. An earlier one does not count, since the player may be about to take it back.</summary>
    internal Task<string?> ExpectAnswer()
    {
        if (formResult.IsCompleted) formResult = new();
        return formResult.Task;
    }
}
