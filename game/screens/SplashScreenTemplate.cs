using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>Builds the splash screen: the house's sign, on the cloth that covers a start.</summary>
static class SplashScreenTemplate
{
    /// <summary>The sign leaves shortly before the cloth. Until it has gone the table takes no input.</summary>
    const float Lingers = 0.05f;

    /// <param name="style">The game's look.</param>
    /// <param name="order">Its place in the drawing order, above the cloth.</param>
    public static SceneObject Build(Style style, int order) => Flat.New("Splash", new SplashScreen { AndroidBackClosesScreen = false }).Filling().With(
            Flat.New("Welcome", new Canvas { OverridesOrder = true, Order = order }, new Zoomed()).Filling().With(
                Controls.New("Chip", SplashArt.Chip).At(Flat.Middle, 0, 170, 190, 190),
                Controls.New("Name", style.Looks.Display with { Reach = 90 }, new() { Text = "Blackjack", TextSize = 104 })
                    .At(Flat.Middle, 0, 0, 660, 150),
                style.Rule().At(Flat.Middle, 0, -74, 300, 12),
                style.WaitingRing().At(Flat.Middle, 0, -200, style.WaitingRingSize, style.WaitingRingSize)))
        .MovingAsPage(style, Lingers);
}
