namespace Engine;

/// <summary>What copy and paste go through. The window puts the system's own in its place.</summary>
public interface IClipboard
{
    string Text { get; set; }
}
