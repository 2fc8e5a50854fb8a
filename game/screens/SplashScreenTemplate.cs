using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>Builds the splash screen.</summary>
static class SplashScreenTemplate
{
    public static SceneObject Build(Style style) => Flat.New("Splash", new SplashScreen { AndroidBackClosesScreen = false }).Filling().With(
            Controls.New("Cloth", SplashArt.Cloth).Filling(),
            Flat.New("Welcome", new Zoomed()).Filling().With(
                Controls.New("Chip", SplashArt.Chip).At(Flat.Middle, 0, 170, 190, 190),
                Controls.New("Name", style.Looks.Display with { Reach = 90 }, new() { Text = "Blackjack", TextSize = 104 })
                    .At(Flat.Middle, 0, 0, 660, 150),
                style.Rule().At(Flat.Middle, 0, -74, 300, 12),
                style.WaitingRing().At(Flat.Middle, 0, -200, style.WaitingRingSize, style.WaitingRingSize)))
        .MovingAsPage(style);
}
