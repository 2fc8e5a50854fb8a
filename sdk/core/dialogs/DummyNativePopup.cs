namespace Kestrune.NativePopup;

/// <summary>For systems without dialogs: it shows nothing and answers yes.</summary>
public sealed class DummyNativePopup : INativePopup
{
    public Task<bool> ShowPopup(string title, string message, string yesButtonText, string? noButtonText) => Task.FromResult(true);
}
