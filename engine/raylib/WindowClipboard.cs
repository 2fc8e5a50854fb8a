using Raylib_cs;

namespace Engine;

/// <summary>The system's clipboard.</summary>
sealed class WindowClipboard : IClipboard
{
    public string Text
    {
        // Raylib gives null when the clipboard is empty or holds no text.
        get => Raylib.GetClipboardText_() ?? "";
        set => Raylib.SetClipboardText(value);
    }
}
