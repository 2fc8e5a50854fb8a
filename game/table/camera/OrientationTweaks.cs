using KestRune.UI;

namespace Blackjack;

/// <summary>Lays its object out anew whenever the window turns from wide to tall or back.</summary>
public abstract class OrientationTweaks : FollowsScreen
{
    protected static bool IsLandscape => ScreenManager.Instance.IsLandscapeOrientation();

    protected sealed override void OnScreenChanged() => OrientationChanged();

    protected abstract void OrientationChanged();
}
