using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>Builds the popup for a message or a yes-or-no question.</summary>
static class SimplePopupTemplate
{
    public static SceneObject Build(Style style)
    {
        var (yes, no) = (style.PrimaryButton("Yes", ""), style.QuietButton("No", ""));
        var popup = new BlackjackSimplePopup { Transparent = true, yesButton = yes, noButton = no };
        var sheet = style.Popup("", "", yes, no);
        popup.title = sheet.Find("Title")!.Get<Label>();
        popup.text = sheet.Find("Text")!.Get<Label>();
        popup.yesButtonText = yes.Get<IShowsText>();
        popup.noButtonText = no.Get<IShowsText>();
        yes.Get<Button>()!.Clicked += popup.YesButtonClicked;
        no.Get<Button>()!.Clicked += popup.NoButtonClicked;
        return Flat.New("SimplePopup", popup).Filling().With(sheet).MovingAsPopup(style);
    }
}
