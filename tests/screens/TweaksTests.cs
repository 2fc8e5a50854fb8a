/*
 * Builds a small canvas by hand with the components that rearrange things when the window turns,
 * and checks scales, places and visibility in a wide and a tall window. The field initializers
 * make the objects and the constructor then hangs them into the first scene, below a canvas with a
 * ScreenManager. The tests resize first and let frames pass before they look.
 */
using System.Numerics;
using Blackjack;
using Engine;
using KestRune.UI;
using Xunit;

namespace Tests.Screens;

public sealed class TweaksTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    /// <summary>
    /// Handed to its tweak in the constructor and also hung below it, as is the list.
    /// </summary>
    readonly SceneObject bar = Flat.New("Bar", new LayoutElement()).At(Flat.Middle, 30, 30, 300, 50);
    readonly SceneObject list = Flat.New("List");
    readonly SceneObject chips = Flat.New("Chips", new MoreChipsButtonsOrientationTweaks());
    readonly SceneObject result = Flat.New("Result", new ResultsTextOrientationTweaks());
    readonly SceneObject tallOnly = Flat.New("TallOnly", new SetActiveOrientationTweaks(SetActiveOrientationTweaks.Mode.Portrait));

    public TweaksTests() => game.Game.Scenes.First.Add(Flat.New("Canvas", new Canvas(), new ScreenManager()).With(
        Flat.New("Level", new XPBarOrientationTweaks(bar)).With(bar),
        Flat.New("Sheet", new RectTransformOrientationAnchorSetter(list)).With(list),
        chips, result, tallOnly));

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1600, 1000, 1.6f, 250, 0.5875f, 600, 0.2f)]
    [InlineData(900, 1600, 1, 15, 0.6155f, 300, 0.05f)]
    public void Everything_stands_where_the_window_has_room_for_it(
        int width, int height, float chipsScale, float chipsHeight, float resultHeight, float barWidth, float sheetMargin)
    {
        game.Resize(width, height);
        game.Run(seconds: 0.2);
        Assert.Equal((new Vector3(chipsScale), new Vector3(0, chipsHeight, 0)), (chips.Transform.LocalScale, chips.Transform.LocalPosition));
        Assert.Equal(resultHeight, result.Place().AnchorMin.Y);
        Assert.Equal(barWidth, bar.Place().Size.X);
        // Reads the anchor of the list's parent, not of the list. Without a flat parent the value
        // is 0, which matches neither case and so fails.
        Assert.Equal(sheetMargin, list.Place().Parent is FlatTransform sheet ? sheet.AnchorMin.X : 0);
        Assert.True(list.Active);
        Assert.Equal(height > width, tallOnly.Active);
    }

    [Fact]
    public void A_list_that_is_gone_before_it_is_laid_out_anew_does_no_harm()
    {
        game.Resize(900, 1600);
        // One frame lets the setter see the tall window. The list is then destroyed after the next
        // resize but before another frame, so the setter meets the wide window with its list gone.
        game.Frame();
        game.Resize(1600, 1000);
        list.Destroy();
        game.Run(seconds: 0.2);
        Assert.Empty(game.Lines);
    }
}
