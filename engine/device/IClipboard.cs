namespace Engine;

/// <summary>Copy and paste. A game with a window uses the system's clipboard.</summary>
public interface IClipboard
{
    string Text { get; set; }
}
