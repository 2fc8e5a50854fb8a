using System.Numerics;

namespace Engine;

/// <summary>What the mouse or a finger did.</summary>
public readonly record struct PointerEvent
{
    /// <summary>In window pixels, from the bottom left.</summary>
    public Vector2 Place { get; init; }

    /// <summary>Since the last frame.</summary>
    public Vector2 Moved { get; init; }

    /// <summary>Where it was when it went down.</summary>
    public Vector2 PressedAt { get; init; }

    public Vector2 Scrolled { get; init; }

    /// <summary>The pointer is a finger, so nothing is hovered after it lifts.</summary>
    public bool IsTouch { get; init; }
}
