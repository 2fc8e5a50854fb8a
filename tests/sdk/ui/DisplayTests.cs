using Engine;
using KestRune.UI;
using Xunit;

namespace KestRune.Tests;

public sealed class DisplayTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly ScreenManager screen = new();
    readonly SceneObject canvas;

    public DisplayTests()
    {
        game.Resize(1080, 2400);
        SDK.RemoteConfig.SetLocalOverrides("""{ "ios_screen_dpi_overrides": { "Desktop": 320 } }""");
        game.Game.Scenes.First.Add(canvas = Flat.New("Canvas", new CanvasScaler { ReferenceResolution = new(864, 1920) }, new Canvas(), screen));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_change_of_the_window_is_told_once()
    {
        var told = 0;
        screen.ScreenChanged += () => told++;
        game.Run(1);
        Assert.Equal(1, told);
        game.Resize(2400, 1080);
        game.Run(1);
        Assert.Equal((2, true), (told, screen.IsLandscapeOrientation()));
        SDK.RemoteConfig.SetLocalOverrides("""{ "ios_screen_dpi_overrides": { "Desktop": 160 } }""");
        SDK.RemoteConfig.NewValuesFetched([]);
        game.Run(1);
        Assert.Equal(3, told);
    }

    [Theory]
    [InlineData(1080, 2400, 1)]
    [InlineData(2400, 3200, 2)]
    [InlineData(3200, 2400, 3)]
    public void A_tablet_is_laid_out_for_the_way_it_is_held(int width, int height, float reference)
    {
        screen.minWidescreenDiagonalInInches = 9;
        canvas.Add(new FlipCanvasScaler
        {
            phoneReferenceResolution = new(1000),
            tabletPortraitReferenceResolution = new(2000),
            tabletLandscapeReferenceResolution = new(3000),
        });
        game.Resize(width, height);
        game.Run(1);
        Assert.Equal(reference * 1000, canvas.Get<CanvasScaler>()!.ReferenceResolution?.X);
    }

    [Theory]
    [InlineData(1000, 0, false, false)]
    [InlineData(5, 0, true, true)]
    [InlineData(5, 90, true, false)]
    public void Only_a_wide_screen_turns_freely_and_upside_down_only_without_a_notch(float wideFrom, int notch, bool turns, bool upsideDown)
    {
        Platform.ScreenRotation.Current.Allowed = (true, false, false, false);
        Platform.SafeAreaInsets.Top.Value = notch;
        screen.minWidescreenDiagonalInInches = wideFrom;
        game.Run(1);
        Assert.Equal((true, upsideDown, turns, turns), Platform.ScreenRotation.Current.Allowed);
    }

    [Fact]
    public void Room_for_a_banner_follows_the_window()
    {
        var list = Flat.New("List", new UIPaddingInPixels { mode = UIPaddingInPixels.Mode.BottomPadding, smallBannerPadding = 50 }).Filling();
        canvas.Add(list);
        game.Run(0.1);
        Assert.Equal(80, list.Place().OffsetMin.Y, 0.01f);
        game.Resize(1080, 1200);
        game.Run(0.5);
        Assert.Equal(canvas.Place().Size.Y / 12, list.Place().OffsetMin.Y, 0.01f);
    }

    [Fact]
    public void A_notch_moves_things_once_and_back()
    {
        var bar = Flat.New("Bar", new IPhoneXCheck { mode = IPhoneXCheck.Mode.Height, padding = 40 });
        canvas.Add(bar);
        var height = bar.Place().SizeDelta.Y;
        game.Run(0.1);
        Platform.SafeAreaInsets.Top.Value = 90;
        for (var i = 0; i < 2; i++)
        {
            game.Resize(1081 + i, 2400);
            game.Run(0.5);
            Assert.Equal(height + 40, bar.Place().SizeDelta.Y);
        }

        Platform.SafeAreaInsets.Top.Value = 0;
        game.Resize(2400, 1080);
        game.Run(0.5);
        Assert.Equal(height, bar.Place().SizeDelta.Y);
    }
}
