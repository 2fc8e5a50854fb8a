/*
 * Checks how far the pressed, disabled and switch animations have come at given moments. Shown
 * places a template at the lower left, 200 by 200, copies it onto the canvas and runs one frame,
 * so a pointer at 100, 100 is on the control and one at 500 is off it. PartsAfter lets time pass
 * and then reads both parts, from 0 for none to 1 for full.
 */
using Blackjack.Look;
using Xunit;

namespace Engine.Tests;

/// <summary>The buttons and switches that the game's style makes, as copies of a template, the way screens get them.</summary>
public sealed class ControlMotionTests : IDisposable
{
    readonly Display display = new();

    /// <summary>
    /// The style has to be filled before a test asks it for a template.
    /// </summary>
    public ControlMotionTests() => Theme.Fill(Style);

    Style Style => display.Game.Style;

    public void Dispose() => display.Dispose();

    [Fact]
    public void A_button_that_its_own_click_puts_out_of_use_rises_dims_and_is_soon_back()
    {
        var button = Shown<Button>(Style.PrimaryButton("Deal", "Deal"));
        button.Clicked += () => button.Interactable = false;
        // Called only to let time pass; the result is not needed.
        PartsAfter(0.3, button);
        display.Press(100, 100);
        Assert.Equal((1, 0), PartsAfter(0.1, button));
        display.Release();
        // Shortly after the release the button must be on its way up, neither still fully down nor
        // already at rest.
        Assert.InRange(PartsAfter(0.03, button).Pressed, 0.1, 0.99);
        Assert.Equal((0, 1), PartsAfter(0.25, button));
        button.Interactable = true;
        Assert.Equal((0, 0), PartsAfter(0.25, button));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void A_button_that_was_locked_under_the_finger_comes_back_pressed_only_if_it_is_still_held(bool byGroup, bool released)
    {
        var button = Shown<Button>(Style.PrimaryButton("Shop", "Shop"));
        var group = display.Canvas.Add(new CanvasGroup());
        display.Press(100, 100);
        PartsAfter(0.3, button);
        (button.Interactable, group.Interactable) = (byGroup, !byGroup);
        // The release comes while the button is locked, and it has to be noticed all the same, or
        // the button would come back pressed with no finger on it.
        if (released) display.Release();
        PartsAfter(0.3, button);
        button.Interactable = group.Interactable = true;
        Assert.Equal((released ? 0 : 1, 0), PartsAfter(0.3, button));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_button_keeps_its_look_from_its_first_frame_while_the_pointer_comes_and_goes(bool usable)
    {
        var template = Style.QuietButton("Video", "Video");
        // Set on the template, so that the copy is out of use before its first frame and has no
        // reason to fade into that look.
        template.Get<Button>()!.Interactable = usable;
        var button = Shown<Button>(template);
        for (var frame = 0; frame < 60; frame++)
        {
            Assert.Equal(usable ? 0 : 1, button.DisabledPart);
            // The pointer changes sides every 15 frames: off the button for frames 0 to 14, on it
            // for 15 to 29, and so on.
            display.Move(frame / 15 % 2 == 0 ? 500 : 100, 100);
        }
    }

    [Theory]
    [InlineData(1, false, true)]
    [InlineData(1, true, true)]
    [InlineData(0.2, false, false)] // The clip that shows it as usable cuts in.
    public void A_knob_ends_where_its_switch_stands(double secondsShown, bool refused, bool slides)
    {
        var toggle = Shown<Toggle>(Style.SwitchRow("Sound", "sound", "Sound"));
        // The handler takes the change back silently while the click is still being told. The knob
        // must set out and return to 0, not stay where the click sent it.
        if (refused) toggle.Changed += _ => toggle.SetIsOnWithoutNotify(false);
        display.Headless.Run(secondsShown);
        display.Click(100, 100);
        display.Headless.Run(seconds: 0.03);
        // After 0.03 seconds a sliding knob is between its ends; in the last case it has to be at
        // one of them.
        Assert.Equal(slides, toggle.Skin!.Face.Value is > 0 and < 1);
        display.Headless.Run(seconds: 0.3);
        Assert.Equal(refused ? 0 : 1, toggle.Skin.Face.Value);
    }

    T Shown<T>(SceneObject template) where T : Selectable
    {
        var copy = template.At(Flat.BottomLeft, 0, 0, 200, 200).Copy(display.Canvas.Transform);
        display.Headless.Frame();
        return copy.Get<T>()!;
    }

    (float Pressed, float Disabled) PartsAfter(double seconds, Selectable control)
    {
        display.Headless.Run(seconds);
        return (control.PressedPart, control.DisabledPart);
    }
}
