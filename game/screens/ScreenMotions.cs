using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>How screens come and go. Each answers to "Open" and "Close", rests in "Idle" and ends in "Off".</summary>
static class ScreenMotions
{
    /// <summary>Blocks touches while a screen is still opening, so that the second half of a double click presses nothing on it.</summary>
    public const string Shield = "Shield";

    public static readonly Animated<float> Alpha =
        Animated.Number<CanvasGroup>(static group => group.Alpha, static (group, alpha) => group.Alpha = alpha);

    /// <summary>How far something that fills its parent stands above its place.</summary>
    public static readonly Animated<float> Lift = Animated.Number<Component>(
        static part => part.Object.Place().AnchoredPosition.Y, static (part, y) => part.Object.Place().AnchoredPosition = new(0, y));

    static readonly Clip There = new Clip("There", 0).Change(Alpha, Keys.From(1f)).Show(Keys.From(false), Shield);

    /// <summary>The sheet grows a little while everything fades in.</summary>
    /// <param name="whenOpen">The name of a method of the screen, called when it has arrived.</param>
    public static SceneObject MovingAsPopup(this SceneObject screen, Style style, string? whenOpen = null)
    {
        var come = new Clip("Come", style.PopupGrows)
            .Change(Alpha, Keys.From(0f).To(style.PopupFadesIn, 1))
            .Scale(Keys.From(new Vector3(style.PopupComesFrom)).To(style.PopupGrows, Vector3.One, Ease.Out), on: "Sheet");
        if (whenOpen != null) come.Call(come.Length, whenOpen);
        var go = new Clip("Go", style.PopupGoes)
            .Change(Alpha, Keys.From(1f).To(style.PopupGoes, 0))
            .Scale(Keys.From(Vector3.One).To(style.PopupGoes, new(style.PopupGoesTo), Ease.In), on: "Sheet");
        return screen.Moving(come, go);
    }

    /// <param name="lingers">How many seconds it stays in sight after it was closed.</param>
    public static SceneObject MovingAsPage(this SceneObject screen, Style style, float lingers = 0) => screen.Moving(
        new Clip("Come", style.PageComes).Change(Alpha, Keys.From(0f).To(style.PageComes, 1)), FadingOut(style.PageGoes, lingers));

    public static Clip FadingOut(float seconds, float after = 0) => new Clip("Go", after + seconds)
        .Change(Alpha, Keys.From(1f).HoldTo(after).To(after + seconds, 0)).Call(after + seconds, "CloseAnimationComplete");

    public static SceneObject Moving(this SceneObject screen, Clip come, Clip go)
    {
        screen.Add(new CanvasGroup { Alpha = 0 });
        screen.Add(Flat.New(Shield, new Picture(Color.Clear)).Filling());

        // A screen that nobody tells to open is simply there.
        screen.Add(new Animator(new StateMachine(screen.Name)
            .State("Away").State("Opening", come).State("Idle", There).State("Close", go).State("Off")
            .Go("Away", "Opening", on: "Open")
            .Go("Away", "Idle")
            .Go("Opening", "Idle", exitTime: 1)
            .Go("Close", "Off", exitTime: 1)
            .GoFromAny("Close", on: "Close"))
        {
            KeepState = true,
        });
        return screen;
    }
}
