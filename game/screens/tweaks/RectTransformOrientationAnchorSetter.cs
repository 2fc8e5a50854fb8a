/*
 * Picks one of two anchor pairs by the window's orientation. Enabling only sets the anchors, while
 * a change of orientation also switches the list off and, after LayoutTime, on again.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Gives its element other margins in tall than in wide windows, and lays the list in it out anew.</summary>
public sealed class RectTransformOrientationAnchorSetter(SceneObject listContainer) : OrientationTweaks
{
    static readonly TimeSpan LayoutTime = TimeSpan.FromMilliseconds(50);

    public Vector2 portraitAnchorMin = new(0.05f, 0);
    public Vector2 portraitAnchorMax = new(0.95f, 1);
    /// <summary>
    /// Anchors are fractions of the parent: 0.2 to 0.8 leaves the middle 60 percent of the width.
    /// </summary>
    public Vector2 landscapeAnchorMin = new(0.2f, 0.1f);
    public Vector2 landscapeAnchorMax = new(0.8f, 0.9f);

    readonly SceneObject listContainer = listContainer;

    public void UpdateOrientation()
    {
        var place = Object.Place();
        place.AnchorMin = IsLandscape ? landscapeAnchorMin : portraitAnchorMin;
        place.AnchorMax = IsLandscape ? landscapeAnchorMax : portraitAnchorMax;
    }

    protected override void OnEnabled() => UpdateOrientation();

    protected override async void OrientationChanged()
    {
        UpdateOrientation();
        listContainer.Active = false;
        await Game.Clock.Delay(LayoutTime);
        // The list may be destroyed during the wait, so it is checked again before use.
        if (listContainer.Exists()) listContainer.Active = true;
    }
}
