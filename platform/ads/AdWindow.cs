/*
 * Runs one full-window ad from Open to its removal. OnUpdate adds up the watched time until End,
 * and Back closes the window, early or late. Progress is reported through tell: Rewarded at the
 * end of a rewarded ad, Clicked for each change of subject, and Hidden last. Two flags guard this:
 * over marks an ad watched to its end, leaving one that is closing, and either stops the clock.
 */
using System.Globalization;
using Engine;

namespace Platform;

/// <summary>An ad that fills the window. It can be closed at any time; only one that was watched to its end earns a reward.</summary>
sealed class AdWindow : SystemWindow
{
    /// <summary>The most seconds of one frame that count as watched. A longer frame means that the player was away.</summary>
    const float LongestFrame = 1;

    /// <summary>The bar is painted anew for each of its steps.</summary>
    const float BarSteps = 120;

    readonly bool rewarded;
    readonly Action<AdMoment> tell;
    readonly float length = (float)AdMarket.Length.Value;
    ControlSkin bar = null!;
    float watched;
    /// <summary>
    /// No countdown reaches -1, so the first call of ShowTimeLeft writes its text.
    /// </summary>
    int secondsShown = -1;
    bool over;
    bool leaving;

    AdWindow(bool rewarded, Action<AdMoment> tell) => (this.rewarded, this.tell) = (rewarded, tell);

    public static bool IsOpen => Game.Scenes.FindFirst<AdWindow>().Exists();

    public static void Open(bool rewarded, string origin, Action<AdMoment> tell) =>
        Open(new AdWindow(rewarded, tell), AdWindowTemplate.Build(Game.Style, origin));

    protected override void OnCreated()
    {
        base.OnCreated();
        bar = Object.Find("AdProgress")!.Get<ControlSkin>()!;
        Object.Find("AdClose")!.Get<Button>()!.Clicked += Back;
        Object.Find("AdContinue")!.Get<Button>()!.Clicked += Back;
        Object.Find("AdNext")!.Get<Button>()!.Clicked += ShowAnother;
        Object.Find("AdContinue")!.Active = false;
        Object.Find("AdWarning")!.Active = rewarded;
        ShowSubject();
        ShowTimeLeft();
        Come();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (over || leaving) return;
        // With a length of 5, a single frame of 30 seconds adds 1 and leaves 4 to watch.
        watched += Math.Min(Game.Clock.RealFrameSeconds, LongestFrame);
        if (watched < length) ShowTimeLeft();
        else End();
    }

    protected override void Back()
    {
        // The buttons and End can all lead here; only the first call passes, so Hidden is told
        // once.
        if (leaving) return;
        leaving = true;
        Leave(then: () =>
        {
            Object.Destroy();
            tell(AdMoment.Hidden);
        });
    }

    void ShowAnother()
    {
        ShowSubject();
        // Counts as a click even when there was no subject to show.
        tell(AdMoment.Clicked);
    }

    void ShowSubject()
    {
        if (AdSubject.Next() is not { } subject) return;
        Write("AdTitle", Game.Translations.Get(subject.Title));
        Write("AdText", Game.Translations.Get(subject.Text));
        Object.Find("AdPicture")!.Get<ControlSkin>()!.Look = subject.Picture;
    }

    void ShowTimeLeft()
    {
        // Rounds down to whole steps: 1.03 of 5 seconds is 24.72 steps, so the bar shows 24 / 120
        // = 0.2. A length of 0 counts as full, which avoids dividing by zero.
        bar.Face = bar.Face with { Value = length > 0 ? MathF.Floor(watched / length * BarSteps) / BarSteps : 1 };
        // Rounds up, so 0.3 seconds left still reads 1.
        var seconds = (int)MathF.Ceiling(length - watched);
        if (seconds == secondsShown) return;
        secondsShown = seconds;
        var words = Game.Translations.Get(rewarded ? "Text/Ad_RewardIn" : "Text/Ad_ClosesIn");
        Write("AdStatus", string.Format(CultureInfo.InvariantCulture, words, seconds));
    }

    void End()
    {
        // Keeps OnUpdate from coming here again, so the reward is told once. A rewarded ad then
        // stays open until the player closes it.
        over = true;
        bar.Face = bar.Face with { Value = 1, On = true };
        if (!rewarded)
        {
            Back();
            return;
        }

        Write("AdStatus", Game.Translations.Get("Text/Ad_RewardEarned"));
        Object.Find("AdWarning")!.Active = false;
        Object.Find("AdContinue")!.Active = true;
        tell(AdMoment.Rewarded);
    }

    void Write(string part, string text) => Object.Find(part)!.Get<IShowsText>()!.Text = text;
}
