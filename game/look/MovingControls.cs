using Engine;
using KestRune.UI;

namespace Blackjack.Look;

/// <summary>Buttons that sink and come back, switches that slide, and both fading while they cannot be used.</summary>
sealed class MovingControls(Style style) : ControlKit
{
    // A clip is also played for a look that is there already, so each one only ever moves a control towards its own end.
    static readonly Animated<float> Sinking = Animated.Number<Selectable>(
        static control => control.PressedPart, static (control, part) => control.PressedPart = Math.Max(control.PressedPart, part));

    static readonly Animated<float> Rising = Animated.Number<Selectable>(
        static control => control.PressedPart, static (control, part) => control.PressedPart = Math.Min(control.PressedPart, part));

    // A button that was put out of use while it was held gets no clip for its release.
    static readonly Animated<float> RisingUnlessHeld = Animated.Number<Selectable>(static control => control.PressedPart, static (control, part) =>
    {
        if (control.State != SelectionState.Pressed) control.PressedPart = Math.Min(control.PressedPart, part);
    });

    static readonly Animated<float> Dimming = Animated.Number<Selectable>(
        static control => control.DisabledPart, static (control, part) => control.DisabledPart = Math.Max(control.DisabledPart, part));

    static readonly Animated<float> Waking = Animated.Number<Selectable>(
        static control => control.DisabledPart, static (control, part) => control.DisabledPart = Math.Min(control.DisabledPart, part));

    static readonly Animated<float> Knob = Animated.Number<Toggle>(static toggle => toggle.KnobWay, static (toggle, way) => toggle.KnobWay = way);

    readonly Clip pressed = Going("Pressed", Sinking, from: 0, style.PressFades);
    readonly Clip released = Going("Released", Rising, from: 1, style.ReleaseFades);
    readonly Clip disabled = Fading("Disabled", Dimming, from: 0, style.StateFades);
    readonly Clip enabled = Fading("Enabled", Waking, from: 1, style.StateFades);
    readonly Clip sliding = Going("Sliding", Knob, from: 0, style.SwitchMoves);

    public override Button NewButton() => new KestruneButton();

    public override Toggle NewToggle() => new KestruneToggle();

    public override SceneObject Animate(SceneObject control)
    {
        control.Add<Component>(control.Get<Toggle>() != null ? ForToggle() : ForButton());
        return control;
    }

    ButtonAnimation ForButton() =>
        new() { activeStateAnimation = pressed, normalStateAnimation = released, disabledAnimation = disabled, enabledAnimation = enabled };

    ToggleAnimation ForToggle() =>
        new() { activeStateAnimation = sliding, normalStateAnimation = sliding, disabledAnimation = disabled, enabledAnimation = enabled };

    static Clip Going(string name, Animated<float> part, float from, float seconds) =>
        new Clip(name, seconds).Change(part, Keys.From(from).To(seconds, 1 - from));

    static Clip Fading(string name, Animated<float> part, float from, float seconds) =>
        Going(name, part, from, seconds).Change(RisingUnlessHeld, Keys.From(1f).To(seconds, 0));
}
