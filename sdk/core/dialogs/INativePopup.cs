namespace Kestrune.NativePopup;

/// <summary>Asks the player something in a dialog of the system.</summary>
public interface INativePopup
{
    /// <summary>True for yes. Without a text for no there is only one button.</summary>
    Task<bool> ShowPopup(string title, string message, string yesButtonText, string? noButtonText);
}
