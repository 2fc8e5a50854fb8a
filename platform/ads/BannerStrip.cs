using Engine;

namespace Platform;

/// <summary>A banner across the upper or lower edge of the window, with one line about the game.</summary>
sealed class BannerStrip(Action clicked) : Component
{
    /// <summary>Above the screens of the game, below what covers all of them.</summary>
    const int Order = 19_000;

    const float Height = 64;
    const float PointsPerInch = 160;

    readonly Action clicked = clicked;

    /// <summary>It stays hidden until its object is switched on.</summary>
    public static BannerStrip Create(bool top, Action clicked)
    {
        var style = Game.Style;
        var strip = new BannerStrip(clicked);
        var title = style.Heading.Label("", flow: TextFlow.Label);
        title.Name = "BannerTitle";
        var line = Flat.Row(style.Gap, style.PopularTag("Text/Ad_Tag"), title).Filling(left: style.Gap, right: style.Gap);
        line.Get<HorizontalLayout>()!.Alignment = Flat.Middle;
        var edge = Flat.New("Edge", new Picture(style.Accent.Faded(0.5f))).Stretched(top ? Flat.Bottom : Flat.Top, 0, 2);
        var ground = Flat.New("AdBanner", new Picture(style.Surface), new Button()).Stretched(top ? Flat.Top : Flat.Bottom, 0, Height);
        var made = Flat.New(nameof(BannerStrip), new Canvas { Order = Order }, new CanvasScaler { Match = 1 }, new TouchReceiver(), strip);
        made.Active = false;
        Game.Scenes.First.Add(made.With(ground.With(edge, line)));
        ground.Get<Button>()!.Clicked += strip.OnClicked;
        return strip;
    }

    public void ShowNextSubject()
    {
        if (AdSubject.Next() is { } subject) Object.Find("BannerTitle")!.Get<Label>()!.Text = Game.Translations.Get(subject.Title);
    }

    // A banner has its height in points, whatever the size of the window: that is the room which the game keeps for it.
    protected override void OnUpdate()
    {
        var pixels = (MaxSdk.IsTablet() ? 90 : 50) * Game.Screen.Density / PointsPerInch;
        Get<CanvasScaler>()!.ReferenceResolution = Game.Screen.Size * (Height / pixels);
    }

    void OnClicked()
    {
        ShowNextSubject();
        clicked();
    }
}
