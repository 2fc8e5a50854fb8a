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
        GrowWithText(sheet.Find("Sheet")!);
        return Flat.New("SimplePopup", popup).Filling().With(sheet).MovingAsPopup(style);
    }

    /// <summary>The title may break into lines as well as the message, so all that stands on the sheet counts as its text.</summary>
    static void GrowWithText(SceneObject sheet)
    {
        var layout = sheet.Get<VerticalLayout>()!;
        var text = Flat.Column(layout.Spacing, [.. sheet.Transform.Children.Select(static child => child.Object)]);
        text.Add(new FitToContent { Height = Fit.Preferred });
        text.Place().Pivot = Flat.Top;
        layout.ControlsHeight = sheet.Transform.Parent!.Object.Get<VerticalLayout>()!.ControlsHeight = false;
        var padding = layout.Padding.Top + layout.Padding.Bottom;
        sheet.With(text).Add(new SimplePopupHeightSetter(text.Place(), sheet.Place()) { verticalPadding = padding });
    }
}
