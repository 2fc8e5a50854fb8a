using System.Numerics;
using Engine;
using KestRune.UI;

namespace Blackjack.UI.Utils;

/// <summary>Keeps the upper edge of a panel out of what a camera or a rounded corner of the screen hides.</summary>
public sealed class SafeAreaChecker : FollowsScreen
{
    protected override void OnEnabled() => Fit();

    protected override void OnScreenChanged() => Fit();

    protected override void OnFocused(bool focused)
    {
        if (focused) Fit();
    }

    void Fit() => Object.Place().AnchorMax = new Vector2(1, Kestrune.SafeArea.Screen.SafeArea.Top / Game.Screen.Size.Y);
}
