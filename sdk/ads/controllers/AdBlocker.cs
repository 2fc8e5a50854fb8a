using Engine;

namespace Kestrune.Ads;

/// <summary>A button as large as the screen that lies between the game and an ad.</summary>
public class AdBlocker(SceneObject button) : Component
{
    static readonly PerGame<AdBlocker?> instance = new(() => null);

    readonly SceneObject button = button;

    /// <summary>The one that was created last.</summary>
    public static AdBlocker? Instance => instance.Value;

    public virtual void EnableAdBlocker() => button.Active = true;

    public virtual void DisableAdBlocker() => button.Active = false;

    /// <summary>A tap only gets here when no ad covers the blocker, which is worth reporting.</summary>
    public virtual void OnButtonClick() => AdManager.StaticProxy?.Analytics.SendAdEvent(AnalyticEvents.AdBlockerClick);

    protected override void OnCreated() => instance.Value = this;
}
