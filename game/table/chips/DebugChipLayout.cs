using Engine;

namespace Blackjack;

/// <summary>Lays the objects below it out side by side, to look at chips of a set.</summary>
public sealed class DebugChipLayout : Component
{
    public float XSpacing { get; set; } = 0.5f;

    public void SetLayout()
    {
        for (var i = 0; i < Transform.Children.Count; i++) Transform.Children[i].LocalPosition = new(XSpacing * i, 0, 0);
    }
}
