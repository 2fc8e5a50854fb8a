using Engine;

namespace Blackjack;

/// <summary>Builds the two banners below the lobby's button, and the name of a new room across its cloth.</summary>
static class TableBannersTemplate
{
    /// <summary>Over the table's own screen, and below every screen that opens over that.</summary>
    const int Order = 150;

    public static SceneObject Build(Style style)
    {
        var play = Banner(style, "PlayBanner", "next", static (label, anim) => new PlayTableBanner { label = label, anim = anim });
        var next = Banner(style, "NextTableBanner", "lock", static (label, anim) => new NextTableBanner { label = label, anim = anim });
        var welcome = Welcome(style);
        var place = Flat.New("Place").Filling().With(Flat.New("Zoomed", new Zoomed()).Filling().With(play.Object, next.Object), welcome.Band.Object);
        var manager = new TableBannerManager { playTableBanner = play, nextTableBanner = next };
        return GameCanvas.New("Banners", new Canvas { Order = Order }, new TouchReceiver(), manager, new BetweenRounds(place))
            .With(place, Flat.New("Welcome", welcome, welcome.Sound)).WithSounds();
    }

    static RoomWelcome Welcome(Style style)
    {
        var band = GameScreenTemplate.Band(style, "RoomName", style.Looks.Banner)
            .InWide(Flat.Top, 0, -317, 1240, 170).InTall(Flat.Top, 0, -572, GameScreenTemplate.TallBandWidth, 180).OnTable();
        return new()
        {
            Band = band.Get<Announcement>()!,
            Words = band.Find("Words")!.Get<ControlSkin>()!,
            Sound = GameSounds.Player("glow"),
        };
    }

    static T Banner<T>(Style style, string name, string icon, Func<IShowsText, Animator, T> make)
        where T : TableBanner
    {
        var sign = style.Pressable(name, style.Looks.Toast, new() { Icon = icon }).Filling();
        sign.Add(new CanvasGroup());
        sign.Active = false;
        var anim = new Animator(Motion(style, name));
        var banner = make(sign.Get<IShowsText>()!, anim);

        // In a tall window the row above is left to the toast of the quests, which often comes in the same moment.
        Flat.New(name + "Place", anim, banner).InWide(Flat.TopLeft, 28, -106, 500, 76).InTall(Flat.TopLeft, 21, -214, 540, 72)
            .With(sign.OnClick(banner.OnClick));
        return banner;
    }

    static StateMachine Motion(Style style, string sign)
    {
        var come = new Clip("Come", style.ToastComes).Show(Keys.From(true), sign)
            .Change(ScreenMotions.Alpha, Keys.From(0f).To(style.ToastComes, 1), sign)
            .Change(ScreenMotions.Lift, Keys.From(24f).To(style.ToastComes, 0), sign);
        var go = new Clip("Go", style.ToastGoes).Show(Keys.From(true), sign)
            .Change(ScreenMotions.Alpha, Keys.From(1f).To(style.ToastGoes, 0), sign)
            .Change(ScreenMotions.Lift, Keys.From(0f).To(style.ToastGoes, 24, Ease.In), sign);
        return new StateMachine("Banner").State("Off", new Clip("Off", 0).Show(Keys.From(false), sign)).State("Idle", come).State("Close", go)
            .Go("Off", "Idle", on: "Open")
            .Go("Close", "Idle", on: "Open")
            .Go("Idle", "Close", on: "Close")
            .Go("Close", "Off", exitTime: 1);
    }

    /// <summary>During a round a banner would cover cards, and lead away from a stake.</summary>
    sealed class BetweenRounds(SceneObject place) : Component
    {
        readonly SceneObject place = place;

        protected override void OnUpdate() => place.Active = BlackjackTableController.Instance is { WaitingForBet: true };
    }
}
