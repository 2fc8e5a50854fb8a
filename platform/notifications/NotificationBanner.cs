using Engine;

namespace Platform;

/// <summary>A notification at the top of the window, one at a time. A tap on it brings the game to the front, as on a phone.</summary>
sealed class NotificationBanner(int id, Action tapped) : Component
{
    const float SecondsShown = 12;

    static readonly PerGame<List<SceneObject>> waiting = new(() => []);

    readonly int id = id;
    float shownFor;
    bool leaving;
    Tween? fading;

    CanvasGroup Group => Get<CanvasGroup>()!;

    /// <summary>Shows nothing without the player's permission.</summary>
    public static void Show(int id, string? title, string? text, Action tapped)
    {
        if (!NotificationPermission.IsGiven) return;
        var banner = NotificationBannerTemplate.Build(Game.Style, title, text);
        banner.Add(new NotificationBanner(id, tapped));
        banner.Active = waiting.Value.Count == 0;
        waiting.Value.Add(banner);
        Game.Scenes.First.Add(banner);
    }

    /// <summary>Takes away those with such an id, whether they show or wait.</summary>
    public static void Withdraw(Func<int, bool> which)
    {
        foreach (var banner in waiting.Value.Select(static shown => shown.Get<NotificationBanner>()!).Where(banner => which(banner.id)).ToList())
        {
            banner.Leave();
        }
    }

    protected override void OnStart()
    {
        Object.Find("Notification")!.OnClick(Open);
        Object.Find("DismissNotification")!.OnClick(Leave);
        if (!leaving) fading = Group.Fade(1, Game.Style.ToastComes);
    }

    protected override void OnUpdate()
    {
        // It waits for a player who is looking elsewhere.
        if (Game.Lifecycle.Focused && !Game.Input.KeysAreHeld) shownFor += Game.Clock.FrameSeconds;
        if (shownFor > SecondsShown) Leave();
    }

    void Open()
    {
        if (leaving) return;
        Leave();
        tapped();
        Game.Lifecycle.ComeToFront();
    }

    void Leave()
    {
        if (leaving) return;
        leaving = true;
        fading?.Stop();
        Group.Fade(0, Game.Style.ToastGoes).Then(MakeRoom);
    }

    void MakeRoom()
    {
        waiting.Value.Remove(Object);
        Object.Destroy();
        if (waiting.Value is [var next, ..]) next.Active = true;
    }
}
