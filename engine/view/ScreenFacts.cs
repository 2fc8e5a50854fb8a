using System.Numerics;

namespace Engine;

/// <summary>The window, measured in pixels of the picture.</summary>
public sealed class ScreenFacts
{
    internal ScreenFacts(Vector2 size) => Size = size;

    /// <summary>Told after the size has changed, before the layout of that frame.</summary>
    public event Action? Resized;

    public Vector2 Size { get; private set; }

    public bool IsWide => Size.X >= Size.Y;

    /// <summary>Pixels an inch; never 0.</summary>
    public float Density { get; internal set; } = 96;

    public void Resize(Vector2 size)
    {
        if (size == Size) return;
        Size = size;
        Resized?.Invoke();
    }
}
