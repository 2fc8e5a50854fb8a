/*
 * Builds the canvas for short messages and the toast that Tooltip copies for each of them. The
 * clip of a copy fades it in, holds it, fades it out and then calls OnAnimationFinished, which
 * destroys the copy.
 */
using System.Numerics;
using Blackjack.UI.Utils;
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>The place for short messages: they come down from the top bar, over whatever screen is open.</summary>
static class TooltipTemplate
{
    const float Way = 40;

    public static SceneObject Build(Style style, int order) =>
        GameCanvas.New("Toasts", new Canvas { Order = order }).With(
            Flat.New("SafeArea", new SafeAreaChecker(), new Tooltip(Toast(style))).Filling());

    static SceneObject Toast(Style style)
    {
        var message = style.Toast("Message", "info", "").At(Flat.Top, 0, 0, style.ToastWidth, style.ToastHeight);
        // Both are points in time, not durations: coming 0.3, staying 2 and going 0.5 give 2.3 and
        // 2.8.
        var leaves = style.ToastComes + style.ToastStays;
        var gone = leaves + style.ToastGoes;
        // The movement finds its element by name, so "Message" must match the name given to the
        // label above.
        var clip = new Clip("Toast", gone)
            .Change(ScreenMotions.Alpha, Keys.From(0f).To(style.ToastComes, 1).HoldTo(leaves).To(gone, 0))
            .Move(Keys.From(new Vector3(0, Way, 0)).To(style.ToastComes, Vector3.Zero, Ease.Out), on: "Message")
            .Call(gone, nameof(TooltipView.OnAnimationFinished));
        var animator = new Animator(new StateMachine("Toast").State("Shown", clip));
        return Flat.New("Toast", new CanvasGroup { Alpha = 0 }, new TooltipView(message.Get<IShowsText>()!), animator)
            .InWide(Flat.Top, 0, -106, style.ToastWidth, style.ToastHeight).InTall(Flat.Top, 0, -210, style.ToastWidth, style.ToastHeight)
            .With(message);
    }
}
