using Engine;

namespace Blackjack;

static class AddCoinsScreenTemplate
{
    public static SceneObject Build(Style style) =>
        Flat.New("AddCoins", new AddCoinsScreen { Transparent = true }).Filling().With(
                style.Popup("Text/AddCoinsScreen_Title", "",
                    style.PrimaryButton("FreeChips", ""),
                    style.Countdown("TimeLeft"),
                    style.QuietButton("Close", "Text/Common_Cancel")))
            .MovingAsPopup(style);
}
