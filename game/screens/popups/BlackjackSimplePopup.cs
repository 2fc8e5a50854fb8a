using KestRune.UI;

namespace Blackjack;

/// <summary>A popup in which only the Yes button means yes, even when it is the only button.</summary>
public sealed class BlackjackSimplePopup : SimplePopup
{
    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        closeAction = noAction;
    }
}
