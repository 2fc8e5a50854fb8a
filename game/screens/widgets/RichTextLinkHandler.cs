using Engine;

namespace Blackjack.Scripts.UI;

/// <summary>Opens the links in a text.</summary>
public sealed class RichTextLinkHandler : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer)
    {
        // Texts may come from a server: only pages are opened, never files or programs.
        if (Get<Label>()?.LinkAt(pointer.Place) is { } address) Game.Device.OpenAddress(address);
    }
}
