using Engine;

namespace Blackjack;

/// <summary>A far background that moves with a header, at another speed. Its parent has to stand at x = z = 0.</summary>
public sealed class MountainsParallax(Transform header) : Component
{
    readonly Transform header = header;
    float startY;

    public float Multiplier { get; set; } = 2;

    public float Subtractor { get; set; } = 2;

    protected override void OnCreated() => startY = Transform.Position.Y;

    protected override void OnUpdate()
    {
        var place = Transform.Position;
        Transform.LocalPosition = place with { Y = startY + (header.Position.Y * Multiplier) - Subtractor };
    }
}
