/*
 * Corrects the popup's height on each update by its difference from the padded text.
 */
using Engine;

namespace Blackjack;

/// <summary>Keeps a popup as high as its text.</summary>
public sealed class SimplePopupHeightSetter(FlatTransform textTransform, FlatTransform popupTransform) : Component
{
    public float verticalPadding = 10;

    readonly FlatTransform textTransform = textTransform;
    readonly FlatTransform popupTransform = popupTransform;

    protected override void OnUpdate()
    {
        // Negative when the popup is too high: text 40, padding 10 and popup 60 give -10.
        var missing = textTransform.Size.Y + verticalPadding - popupTransform.Size.Y;
        if (missing != 0) popupTransform.SizeDelta += new System.Numerics.Vector2(0, missing);
    }
}
