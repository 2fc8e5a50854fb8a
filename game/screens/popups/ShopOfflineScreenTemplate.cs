using Engine;

namespace Blackjack;

/// <summary>Builds the popup that says that the shop has no connection.</summary>
static class ShopOfflineScreenTemplate
{
    public static SceneObject Build(Style style)
    {
        var screen = new ShopOfflineScreen { Transparent = true };
        var ok = style.PrimaryButton("Ok", "Text/Common_Ok").OnClick(screen.OnClickOk);
        var popup = style.Popup("Text/ConnectionFailed_Title", "Text/ShopOffline_Message", ok);
        return Flat.New("ShopOffline", screen).Filling().With(popup).MovingAsPopup(style);
    }
}
