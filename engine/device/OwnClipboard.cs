namespace Engine;

/// <summary>The clipboard of a game without a window: what is copied stays within the game.</summary>
public sealed class OwnClipboard : IClipboard
{
    public string Text { get; set; } = "";
}
