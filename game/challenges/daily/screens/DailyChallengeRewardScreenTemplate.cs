/*
 * Lays out the reward sheet for wide and tall windows and wires it to its screen. The chips, the
 * amount and both buttons are made first, because the screen component takes its labels and its ad
 * button from them. Only then can the clicks be tied to the screen and everything be put on the
 * sheet. The amounts stay empty here, since the screen writes them when it loads.
 */
using Blackjack.Look;
using Engine;
using KestRune.UI;

namespace Blackjack.DailyChallenges;

/// <summary>A sheet with the won chips. Claim is the gold button, because it always works.</summary>
static class DailyChallengeRewardScreenTemplate
{
    const float Width = 740;
    const float Height = 640;
    /// <summary>
    /// Two of these stand side by side with their middles 173 either way from the centre. That
    /// leaves 16 between them and 32 to each edge of the sheet: 370 - 173 - 165.
    /// </summary>
    const float ButtonWidth = 330;

    // A tall window has less room at the sides than the style's zoom would need.
    const float TallWidth = 640;
    /// <summary>
    /// The sheet's tall width less 32 on either side.
    /// </summary>
    const float TallButtonWidth = 576;
    /// <summary>
    /// Higher than the wide sheet because the buttons are stacked: the second starts 108 below the
    /// first, which is its height of 92 and a gap of 16.
    /// </summary>
    const float TallHeight = 740;

    public static SceneObject Build(Style style)
    {
        var chips = Controls.New("Chips", style.Looks.Pool).At(Flat.Top, 0, -168, 400, 168);
        var figures = new TextFormat(style.Level) { Size = style.Display.Size, Align = TextAlign.Middle, Place = TextPlace.Middle };
        var amount = Flat.New("Amount", new Label(figures)).At(Flat.Top, 0, -334, TallButtonWidth, 108);
        // The text is empty because the screen fills in the claim with its amount. The same goes
        // for the video button.
        var claim = style.PrimaryButton("Claim", "")
            .InWide(Flat.Top, -173, -452, ButtonWidth, 92).InTall(Flat.Top, 0, -452, TallButtonWidth, 92);
        var video = style.QuietButton("DoubleReward", "", "video")
            .InWide(Flat.Top, 173, -452, ButtonWidth, 92).InTall(Flat.Top, 0, -560, TallButtonWidth, 92);
        var screen = new DailyChallengeRewardScreen
        {
            Transparent = true,
            Chips = chips.Get<ControlSkin>()!,
            ChipsAmount = amount.Get<IShowsText>()!,
            X1ChipsAmount = claim.Get<IShowsText>()!,
            X2ChipsAmount = video.Get<IShowsText>()!,
            AdButton = video.Get<KestruneButton>()!,
        };

        var sheet = Controls.New("Sheet", style.Looks.Sheet)
            .InWide(Flat.Middle, 0, 0, Width, Height).InTall(Flat.Middle, 0, 0, TallWidth, TallHeight);
        sheet.With(
            Controls.New("Light", Gleams.Warmth).At(Flat.Top, 0, -30, 520, 480),
            Controls.New("Title", style.Looks.Display, new() { Text = "Text/DailyChallenges_Won", TextSize = 62 }).At(Flat.Top, 0, -32, 550, 88),
            style.Rule().At(Flat.Top, 0, -122, 420, 12),
            chips,
            amount,
            claim.OnClick(screen.OnClaimClicked),
            video.OnClick(screen.OnDoubleRewardClicked),
            style.Quiet.Label("Text/DailyChallenges_DoubleHint", TextAlign.Middle, TextFlow.Label)
                .InWide(Flat.Bottom, 0, 12, 680, 72).InTall(Flat.Bottom, 0, 8, TallButtonWidth, 72));
        // The veil stands beside the zoomed group and not in it, so the sheet's zoom leaves it
        // alone.
        return Flat.New("DailyChallengeReward", screen).Filling()
            .With(style.Veil(), Flat.New("Middle", new Zoomed()).Filling().With(sheet))
            .MovingAsPopup(style);
    }
}
