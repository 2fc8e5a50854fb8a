using Engine;

namespace Kestrune.Ads;

/// <summary>Switches on the scene's blocker for as long as an ad is up, if the scene has one.</summary>
public sealed class DefaultAdBlocker : IAdBlocker
{
    public DefaultAdBlocker(AdManager adManager)
    {
        adManager.AdWillBeShown += _ => Enable();
        adManager.AdWasShown += _ => Disable();
    }

    public void Enable()
    {
        if (AdBlocker.Instance.Exists()) AdBlocker.Instance.EnableAdBlocker();
    }

    public void Disable()
    {
        if (AdBlocker.Instance.Exists()) AdBlocker.Instance.DisableAdBlocker();
    }
}
