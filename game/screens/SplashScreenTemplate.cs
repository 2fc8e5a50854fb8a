using Engine;

namespace Blackjack;

static class SplashScreenTemplate
{
    public static SceneObject Build(Style style) => Flat.New("Splash", new SplashScreen(), new Picture(Color.Black)).Filling().With(
            Controls.New("Name", style.Looks.Display, new() { Text = "Blackjack" }).At(Flat.Middle, 0, 60, 800, 140),
            style.WaitingRing().At(Flat.Middle, 0, -120, 72, 72))
        .MovingAsPage(style);
}
