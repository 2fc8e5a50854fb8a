using Engine;
using Kestrune.Logging;

namespace KestRune.GoogleCMP;

/// <summary>Hears the consent platform's two messages.</summary>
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

    /// <summary>The next answer, never an earlier one: the player may be about to take that back.</summary>
    internal Task<string?> ExpectAnswer()
    {
        if (formResult.IsCompleted) formResult = new();
        return formResult.Task;
    }
}
