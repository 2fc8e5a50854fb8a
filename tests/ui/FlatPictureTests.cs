/*
 * Checks what gets drawn, once by reading pixels from a software picture and once by counting the
 * entries in the draw list. Both tests build a small canvas, run a single frame and look at the
 * result.
 */
using Xunit;

namespace Engine.Tests;

public sealed class FlatPictureTests
{
    [Fact]
    public void Groups_fade_what_is_below_them_and_masks_cut_it_off()
    {
        using var picture = new FlatPicture { Background = Color.Black };
        using var game = HeadlessGame.Start(setup => setup with { Graphics = picture, WindowSize = new(300) });
        var fading = Flat.New("Fading", new CanvasGroup { Alpha = 0.5f }).Filling();
        var inner = Flat.New("Inner", new CanvasGroup { Alpha = 0.5f }, new Mask()).At(Flat.BottomLeft, 0, 0, 100, 100);
        inner.Add(Flat.New("Cut off", new Picture()).At(Flat.BottomLeft, 0, 0, 200, 200));
        inner.Add(Flat.New("Whole", new Picture(Color.Hex(0xFF0000)) { Maskable = false }).At(Flat.BottomLeft, 0, 200, 300, 50));
        game.Game.Scenes.First.Add(Flat.New("Canvas", new Canvas()).With(fading.With(inner)));
        game.Frame();

        // Two groups of 0.5 leave a quarter of white on black: 255 / 4 is 63.75, so 64.
        Assert.Equal(64, picture.PixelAt(50, 50).Green);
        Assert.Equal(Color.Black, picture.PixelAt(150, 50));
        // This picture lies outside the mask and shows because it is not maskable, but both groups
        // still fade its red to 64.
        Assert.Equal((64, 0), (picture.PixelAt(250, 225).Red, picture.PixelAt(250, 225).Green));
    }

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(0.99f, 0, 2)]
    [InlineData(1, 20, 2)]      // its corners are round
    public void What_stands_behind_a_solid_pane_is_not_drawn(float alpha, float radius, int drawn)
    {
        using var game = HeadlessGame.Start();
        game.Game.Scenes.First.Add(Flat.New("Canvas", new Canvas()).With(
            Flat.New("Behind", new Picture()).Filling(),
            Flat.New("Pane", new GlassPane { Radius = radius, Alpha = alpha }).Filling()));
        game.Frame();
        // One entry means that only the pane is drawn. At 0.99 alpha, or with round corners, what
        // is behind can show through, so both are.
        Assert.Equal(drawn, game.Game.Canvases.DrawList.Length);
    }
}
