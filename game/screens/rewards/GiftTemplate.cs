/*
 * Builds the same popup for two kinds of gift, which differ only in the object's name and in the
 * screen behind it. Build receives the screen as a function because a screen needs the chips
 * label, which Build makes first. Collecting merely closes the screen; the payment happens in the
 * screen's OnClose.
 */
using Blackjack.Look;
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>A sealed letter from the house, and the chips in it.</summary>
static class GiftTemplate
{
    public static SceneObject FromMessage(Style style) =>
        Build(style, "PushReward", static chips => new PushRewardScreen { valueLabel = chips });

    public static SceneObject FromServer(Style style) =>
        Build(style, "ManualReward", static chips => new ManualRewardScreen { valueLabel = chips });

    static SceneObject Build(Style style, string name, Func<IShowsText, UIScreenWithoutIntent> screenWith)
    {
        var chips = style.Amount("Chips", "", height: 62);
        var screen = screenWith(chips.Get<IShowsText>()!);
        screen.Transparent = true;
        var popup = style.Popup("Text/Gift_Title", "", chips, style.PrimaryButton("Collect", "Text/Gift_Collect").OnClick(screen.Close))
            .WithPicture(Controls.New("Picture", LetterArt.Look).Sized(240, 160));
        // The popup was given an empty message, so the object for it is switched off.
        popup.Find("Text")!.Active = false;
        return Flat.New(name, screen).Filling().With(popup).MovingAsPopup(style);
    }
}
