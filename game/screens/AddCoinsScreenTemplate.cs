/*
 * Builds the popup for AddCoinsScreen, which finds "TimeLeft" and "FreeChips" by name and writes
 * their texts, so the names must match and the texts can start empty.
 */
using Blackjack.Look;
using Engine;

namespace Blackjack;

static class AddCoinsScreenTemplate
{
    public static SceneObject Build(Style style)
    {
        var chips = new ChipPile(style.Fonts, new(0, 0, Look: 2, "25", Count: 3), new(40, 10, Look: 1, "10", Count: 1));
        var popup = style.Popup("Text/AddCoinsScreen_Title", "", style.Countdown("TimeLeft"), style.PrimaryButton("FreeChips", ""))
            .WithPicture(Controls.New("Picture", chips.Look).Sized(220, 120))
            .WithClosing(style);
        return Flat.New("AddCoins", new AddCoinsScreen { Transparent = true }).Filling().With(popup).MovingAsPopup(style);
    }
}
