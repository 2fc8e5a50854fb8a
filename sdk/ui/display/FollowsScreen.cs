using Engine;

namespace KestRune.UI;

/// <summary>Applies itself at its start and whenever the screen changes.</summary>
public abstract class FollowsScreen : Component
{
    ScreenManager? followed;

    protected abstract void OnScreenChanged();

    protected override void OnStart()
    {
        followed = ScreenManager.Instance;
        followed.ScreenChanged += OnScreenChanged;
        OnScreenChanged();
    }

    protected override void OnDestroyed()
    {
        if (followed != null) followed.ScreenChanged -= OnScreenChanged;
    }
}
