using Engine;

namespace Kestrune.Ads.Fake;

/// <summary>A popup whose title is the type of the ad, with the three things that can be done with one.</summary>
static class FakeAdScreenTemplate
{
    public static FakeAdScreen Build(Style style)
    {
        var (close, noReward, ad) = (style.Kit.NewButton(), style.Kit.NewButton(), style.Kit.NewButton());
        var popup = style.Popup("", "", Flat.Column(style.Gap,
            style.PrimaryButton("FakeAdClose", "Close", button: close).Sized(style.PopupWidth - (2 * style.PopupInset), style.ButtonHeight),
            style.QuietButton("FakeAdNoReward", "Close without reward", button: noReward),
            style.QuietButton("FakeAd", "Click the ad", button: ad)));
        var screen = new FakeAdScreen(popup.Find("Title")!.Get<Label>()!, popup.Find("Text")!.Get<Label>()!, noReward.Object);
        close.Clicked += screen.Close;
        noReward.Clicked += screen.CloseWithNoReward;
        ad.Clicked += screen.AdClicked;
        screen.Cover("KestruneAdsFakeScreen", CoveringScreen.AdOrder, popup);
        return screen;
    }
}
