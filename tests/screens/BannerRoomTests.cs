/*
 * Checks in three combinations of banner edge and window size that an ad banner overlaps no active
 * button of the game screen nor the chip panel, and that the Deal button returns to its old height
 * once the banner is hidden.
 */
using System.Numerics;
using Engine;
using Kestrune.Ads;
using Xunit;

namespace Tests.Screens;

public sealed class BannerRoomTests
{
    [Fact]
    public void A_banner_covers_no_control_of_the_table_and_gives_its_room_back()
    {
        using var game = new PlayedGame();
        var (ads, scenes) = (AdManager.Instance!, game.Headless.Game.Scenes);
        Assert.False(ads.IsShowingBanner);
        game.Headless.Play("tap Chip_25\nwait 1");
        var before = Heights(scenes.Find("Deal")!);

        const BannerPosition Top = BannerPosition.Top, Bottom = BannerPosition.Bottom;
        // The banner moves from edge to edge without being hidden between cases. The last size
        // stays in force for the final comparison with the height measured at the start.
        foreach (var (edge, window) in new[] { (Bottom, "900x1600"), (Top, "1600x1000"), (Bottom, "1600x1000") })
        {
            ads.ShowBanner(ads.Config!.BannerPosition = edge);
            game.Headless.Play($"resize {window}\nwait 1");
            var banner = Heights(scenes.Find("AdBanner")!);
            var controls = scenes.Find("GameScreen")!.GetBelow<Button>(alsoInactive: false)
                .Select(button => button.Object).Append(scenes.Find("ChipPanel")!);
            Assert.All(
                controls, control => Assert.True(Heights(control).Low >= banner.High || Heights(control).High <= banner.Low, control.Name));
        }

        ads.HideBanner();
        game.Run(0.1);
        Assert.Equal(before.Low, Heights(scenes.Find("Deal")!).Low, tolerance: 0.01);
    }

    /// <summary>
    /// Converts to window coordinates, so that elements with different parents can be compared.
    /// </summary>
    static (float Low, float High) Heights(SceneObject element)
    {
        var place = element.Place();
        return (Vector2.Transform(new(0, place.Rect.Y), place.ToWindow).Y, Vector2.Transform(new(0, place.Rect.Top), place.ToWindow).Y);
    }
}
