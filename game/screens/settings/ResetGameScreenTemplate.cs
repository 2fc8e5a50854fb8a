/*
 * Builds the popup with an empty message and one button and gives both to a ResetGameScreen, which
 * writes the message and unlocks the button when the cooldown is over. Clicks are tied last, since
 * the handlers belong to that screen.
 */
using Engine;

namespace Blackjack;

/// <summary>Builds the popup that asks whether to start over.</summary>
static class ResetGameScreenTemplate
{
    public static SceneObject Build(Style style)
    {
        var reset = style.PrimaryButton("Reset", "Text/ResetPopup_Button");
        var popup = style.Popup("Text/Settings_Reset", "", reset).WithClosing(style);
        var screen = new ResetGameScreen { Transparent = true, message = popup.Find("Text")!.Get<Label>()!, resetButton = reset.Get<Button>()! };
        reset.OnClick(screen.OnClickReset);
        popup.Find("Close")!.OnClick(screen.Close);
        return Flat.New("ResetGame", screen).Filling().With(popup).MovingAsPopup(style);
    }
}
