using Engine;

namespace Blackjack;

/// <summary>Lays its object out anew whenever the window turns from wide to tall or back.</summary>
public abstract class OrientationTweaks : Component
{
    protected static bool IsLandscape => Game.Screen.IsWide;

    protected override void OnStart()
    {
        Game.Screen.Resized += OrientationChanged;
        OrientationChanged();
    }

    protected override void OnDestroyed() => Game.Screen.Resized -= OrientationChanged;

    protected abstract void OrientationChanged();
}
