using KestRune.UI;

namespace Blackjack;

/// <summary>A popup that takes nothing but its Yes button for a yes, even where it has no other.</summary>
public sealed class BlackjackSimplePopup : SimplePopup
{
    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        closeAction = noAction;
    }
}
