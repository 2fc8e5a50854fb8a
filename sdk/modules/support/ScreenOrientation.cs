using Platform;

namespace KestRune.Zendesk;

/// <summary>The screen orientations that were allowed when this object was made.</summary>
public sealed class ScreenOrientation
{
    readonly (bool Portrait, bool PortraitUpsideDown, bool LandscapeLeft, bool LandscapeRight) allowed = ScreenRotation.Current.Allowed;

    public bool IsLandscape => allowed.LandscapeLeft || allowed.LandscapeRight;

    public void SetInitialOrientation() => ScreenRotation.Current.Allowed = allowed;

    public void SetPortraitOnly() => ScreenRotation.Current.Allowed = (true, false, false, false);
}
