using System.Numerics;
using Engine;
using Engine.Tests;
using KestRune.UI;
using Xunit;

namespace KestRune.Tests;

/// <summary>Controls that wear clips instead of a painted look. Here the size tells whether one is held, the turn whether it is off.</summary>
public sealed class ControlAnimationTests : IDisposable
{
    static readonly Clip Active = Sized("Active", 0.8f);
    static readonly Clip Normal = Sized("Normal", 1);
    static readonly Clip Off = Turned("Disabled", 90);
    static readonly Clip On = Turned("Enabled", 0);

    readonly Display display = new();

    public void Dispose() => display.Dispose();

    [Fact]
    public void A_button_looks_pressed_only_while_the_finger_is_on_it()
    {
        var button = display.Show(new KestruneButton(), 0, 0, 200, 200);
        button.Object.Add(
            new ButtonAnimation { activeStateAnimation = Active, normalStateAnimation = Normal, disabledAnimation = Off, enabledAnimation = On });
        Action[] steps = [() => display.Press(100, 100), () => display.Move(500, 500), () => display.Move(100, 100), display.Release];
        Assert.Equal([(0.8f, true), (1, true), (0.8f, true), (1, true)], steps.Select(step => LookAfter(step, button)));
        Assert.Equal((1, false), LookAfter(() => button.Interactable = false, button));
        Assert.Equal((1, false), LookAfter(() => display.Press(100, 100), button));
    }

    [Fact]
    public void A_toggle_that_was_changed_while_hidden_comes_back_as_it_is()
    {
        var toggle = display.Show(new KestruneToggle(), 0, 0, 200, 200);
        toggle.Object.Add(
            new ToggleAnimation { activeStateAnimation = Active, normalStateAnimation = Normal, disabledAnimation = Off, enabledAnimation = On });
        Assert.Equal((0.8f, true), LookAfter(() => display.Click(100, 100), toggle));
        toggle.Object.Active = false;
        (toggle.IsOn, toggle.Interactable) = (false, false);
        Assert.Equal((1, false), LookAfter(() => toggle.Object.Active = true, toggle));
    }

    [Fact]
    public void Of_two_quick_changes_of_state_the_later_one_is_seen()
    {
        var (lamp, shade) = (display.Show(new ClipPlayer(), 0, 0, 10, 10), display.Canvas.Add(Flat.New("Shade")));
        var state = new UIState<string>(
            ("lit", new() { OutAnimation = Off, Objects = [lamp.Transform] }),
            ("small", new() { InAnimation = Active, Objects = [shade.Transform] }),
            ("large", new() { InAnimation = Sized("Large", 2) }));
        state.SetState("lit");
        Assert.Equal((true, false), (lamp.Object.Active, shade.Active));
        state.SetState("small", lamp);
        state.SetState("large", lamp);
        display.Headless.Run(seconds: 3);
        Assert.Equal(2, lamp.Transform.LocalScale.X);
    }

    static Clip Sized(string name, float size) => new Clip(name, 0.1f).Scale(Keys.From(new Vector3(size)));

    static Clip Turned(string name, float degrees) => new Clip(name, 0.1f).Turn(Keys.From(Turn.Degrees(0, 0, degrees)));

    (float Size, bool Upright) LookAfter(Action step, Component control)
    {
        step();
        display.Headless.Run(seconds: 0.5);
        return (control.Transform.LocalScale.X, control.Transform.LocalRotation.IsIdentity);
    }
}
