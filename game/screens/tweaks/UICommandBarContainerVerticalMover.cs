using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Holds a bar of commands at one height for the bet and at another for the play.</summary>
public sealed class UICommandBarContainerVerticalMover : Component
{
    public float anchorOffsetGameMode;
    public float anchorOffsetBetMode;

    public void OnTransitionToGameMode() => HoldAt(anchorOffsetGameMode);

    public void OnTransitionToBetMode() => HoldAt(anchorOffsetBetMode);

    void HoldAt(float height)
    {
        Object.Place().AnchorMin = new Vector2(0, height);
        Object.Place().AnchorMax = new Vector2(1, height);
    }
}
