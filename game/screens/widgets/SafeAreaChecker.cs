using System.Numerics;
using Engine;

namespace Blackjack.UI.Utils;

/// <summary>Keeps the upper edge of a panel out of what a camera or a rounded corner of the screen hides.</summary>
public sealed class SafeAreaChecker : Component
{
    protected override void OnEnabled() => Fit();

    protected override void OnFocused(bool focused)
    {
        if (focused) Fit();
    }

    void Fit()
    {
        if (!Object.ActiveInTree || Object.GetAbove<Canvas>() is not { } canvas) return;
        var area = Kestrune.SafeArea.Screen.SafeArea;
        Object.Place().AnchorMax = new Vector2(1, area.Top / (canvas.Size.Y * canvas.PixelsPerUnit));
    }
}
