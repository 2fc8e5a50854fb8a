/*
 * Makes the controls first, then an AddCoinsScreen that holds references to them, and last ties
 * the clicks to that screen's methods. The order is forced: the screen's members are read from the
 * finished controls, and the handlers need the screen.
 */
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>Builds the popup that offers free chips.</summary>
static class AddCoinsScreenTemplate
{
    public static SceneObject Build(Style style)
    {
        var chips = new ChipPile(
            style.Fonts, new(-21, -12, Look: 5, "250", Count: 8), new(21, -12, Look: 4, "100", Count: 6), new(0, 25, Look: 2, "25", Count: 3));
        var (timer, video, free) = (style.Countdown("TimeLeft"), style.PrimaryButton("AdChips", "", "video"), style.PrimaryButton("FreeChips", ""));
        var popup = style.Popup("Text/AddCoinsScreen_Title", "", timer, video, free)
            .WithPicture(Controls.New("Picture", chips.Look).Sized(220, 140))
            .WithClosing(style);
        // The group is whatever object holds the countdown once the popup is built, so a change to
        // the popup's nesting changes what the group covers.
        var screen = new AddCoinsScreen
        {
            Transparent = true,
            messageLabel = popup.Find("Text")!.Get<Label>()!,
            adButton = video,
            adButtonLabel = video.Get<IShowsText>()!,
            freeButton = free,
            freeButtonLabel = free.Get<IShowsText>()!,
            timerGroup = timer.Transform.Parent!.Object,
            timerLabel = timer.Get<IShowsText>()!,
        };
        video.OnClick(screen.OnClickGetAdChips);
        free.OnClick(screen.OnClickFreeChips);
        popup.Find("Close")!.OnClick(screen.Close);
        return Flat.New("AddCoins", screen).Filling().With(popup).MovingAsPopup(style);
    }
}
