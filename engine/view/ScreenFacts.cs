using System.Numerics;

namespace Engine;

/// <summary>The window, measured in pixels of the picture.</summary>
public sealed class ScreenFacts
{
    public const int NoTarget = -1;

    Vector2 toldSize;

    internal ScreenFacts(Vector2 size) => Size = toldSize = size;

    /// <summary>Raised at the start of the frame after the size has changed.</summary>
    public event Action? Resized;

    public Vector2 Size { get; internal set; }

    public bool IsWide => Size.X >= Size.Y;

    /// <summary>Pixels per inch; never 0.</summary>
    public float Density { get; internal set; } = 96;

    /// <summary>The refresh rate of the screen that the window opened on; 0 when it is unknown.</summary>
    public int RefreshRate { get; internal set; } = 60;

    /// <summary>The frames a second that the game wants. Without a target the window gives it 60.</summary>
    public int TargetFrameRate { get; set; } = NoTarget;

    internal void TellResized()
    {
        if (toldSize == Size) return;
        toldSize = Size;
        Resized?.Invoke();
    }
}
