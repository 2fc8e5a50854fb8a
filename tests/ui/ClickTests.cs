/*
 * Checks which button gets a click, and when a press and release count as one. The constructor
 * puts a button from 100 to 300 across and 100 to 200 up into a group that fills the canvas, and
 * counts its clicks in the shared field clicks. Tests then change the button, its group, the
 * canvas or what lies around it, and send the pointer through Display, which runs a frame after
 * each press, move and release.
 */
using System.Numerics;
using Xunit;

namespace Engine.Tests;

public sealed class ClickTests : IDisposable
{
    readonly Display display = new();
    readonly Button button;
    readonly SceneObject group;
    int clicks;

    public ClickTests()
    {
        button = display.Show(new Button(), 100, 100, 200, 100);
        button.Clicked += () => clicks++;
        group = Flat.New("Group", new CanvasGroup()).Filling();
        display.Canvas.Add(group);
        button.Transform.SetParent(group.Transform);
        display.Headless.Frame();
    }

    public void Dispose() => display.Dispose();

    /// <summary>
    /// Each case is a name for the test report and an action on the running test. Member data is
    /// static and has no instance of its own, so the action is handed one.
    /// </summary>
    public static TheoryData<string, Action<ClickTests>> WhatTakesAButtonAway => new()
    {
        { "out of use", test => test.button.Interactable = false },
        { "switched off", test => test.button.Object.Active = false },
        { "disabled", test => test.button.Enabled = false },
        { "destroyed", test => test.button.Object.Destroy() },
        { "its group locked", test => test.group.Get<CanvasGroup>()!.Interactable = false },
        { "its group lets touches through", test => test.group.Get<CanvasGroup>()!.BlocksTouches = false },
        { "its canvas takes no touches", test => test.display.Canvas.Get<TouchReceiver>()!.Enabled = false },
        { "covered", test => test.display.Canvas.Add(Flat.New("Cover", new Picture()).Filling()) },
        { "left for another program", test => test.display.Game.Lifecycle.SetFocused(false) },
        { "moved away", test => test.button.Object.Place().AnchoredPosition += new Vector2(300, 0) },
    };

    [Theory]
    [MemberData(nameof(WhatTakesAButtonAway))]
    public void A_click_counts_only_if_the_button_can_still_be_used_when_it_comes(string change, Action<ClickTests> take)
    {
        // A full click first proves that the button works; otherwise a count that stays the same
        // would prove nothing.
        display.Click(150, 150);
        Assert.Equal((change, 1), (change, clicks));

        display.Press(150, 150);
        // The change comes between press and release, so the button has to be checked again at the
        // release and not only when the press began.
        take(this);
        display.Release();
        Assert.Equal((change, 1), (change, clicks));
    }

    [Fact]
    public void A_button_that_a_click_switches_off_gets_no_second_one_in_the_same_frame()
    {
        button.Clicked += () => button.Interactable = false;
        display.Press(150, 150);
        // The input is called directly here, since Display would run a frame after each step and
        // the second click would no longer fall into the same frame.
        display.Game.Input.ReleasePointer();
        display.Game.Input.PressPointer();
        display.Game.Input.ReleasePointer();
        display.Headless.Frame();
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Clicks_on_two_neighbours_both_count_however_close_they_are()
    {
        var neighbour = display.Show(new Button(), 300, 100, 200, 100);
        neighbour.Clicked += () => clicks++;
        // The buttons meet at 300, so the clicks are only 10 pixels apart but belong to different
        // buttons.
        display.Click(295, 150);
        display.Click(305, 150);
        Assert.Equal(2, clicks);
    }

    /// <summary>
    /// The old button begins at 100, so 105 taps it and 95 misses it. A costly button is held back
    /// even when the earlier tap was only beside its place.
    /// </summary>
    [Theory]
    [InlineData(105, false)]
    [InlineData(95, true)] // beside it
    public void A_hand_that_taps_on_does_not_press_what_has_only_just_appeared(float before, bool costly)
    {
        display.Headless.Run(1);
        display.Click(before, 150);
        display.Headless.Run(0.8);
        // The tap at 105 has counted on the old button, so the count starts again before the new
        // one covers it.
        clicks = 0;
        display.Show(new Button { IsCostly = costly }, 100, 100, 200, 100).Clicked += () => clicks++;
        display.Click(105, 150);
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void A_held_button_shows_that_the_pointer_has_left_it_and_clicks_only_below_it()
    {
        display.Press(150, 150);
        Assert.Equal(SelectionState.Pressed, button.State);
        // While the button is held, leaving it only takes the pressed look away. The release
        // outside gives no click, yet the button stays selected.
        display.Move(500, 500);
        Assert.Equal(SelectionState.Highlighted, button.State);
        display.Release();
        Assert.Equal((0, SelectionState.Selected), (clicks, button.State));
    }

    [Fact]
    public void The_highest_canvas_gets_the_click_wherever_it_stands_in_the_tree()
    {
        var above = new Button();
        var popup = Flat.New("Popup", new Canvas { OverridesOrder = true, Order = 10 }, new TouchReceiver()).Filling();
        popup.Add(Flat.New("Yes", new Picture(), above).Filling());
        display.Canvas.Add(popup);
        // First among its siblings, the popup would lie behind the others by tree order, so only
        // its Order of 10 can bring it to the front.
        popup.Transform.SiblingIndex = 0;
        var clicksAbove = 0;
        above.Clicked += () => clicksAbove++;

        display.Click(150, 150);
        Assert.Equal((0, 1), (clicks, clicksAbove));
        // Without its receiver the popup still covers the button but takes no touches, so the
        // click reaches what is below.
        popup.Get<TouchReceiver>()!.Enabled = false;
        display.Click(250, 150);
        Assert.Equal((1, 1), (clicks, clicksAbove));
    }

    [Fact]
    public void A_button_in_the_room_is_pressed_through_the_free_parts_of_the_display()
    {
        var page = new Button();
        var clicksInRoom = 0;
        page.Clicked += () => clicksInRoom++;
        SceneObject.Create("Camera", new Camera()).Transform.LocalPosition = new(0, 0, 2);
        var touched = SceneObject.Create("Page", new MeshTouch { Size = new(3) }, page);
        display.Headless.Frame();

        // Nothing on the canvas lies at 500, 500, so the click goes on to the page in the room. At
        // 150, 150 the button takes it and the page gets none.
        display.Click(500, 500);
        Assert.Equal((0, 1), (clicks, clicksInRoom));
        display.Click(150, 150);
        Assert.Equal((1, 1), (clicks, clicksInRoom));
        touched.Transform.LocalPosition = new(5, 0, 0);
        display.Click(500, 500);
        Assert.Equal(1, clicksInRoom);
    }

    [Fact]
    public void What_a_mask_cuts_off_cannot_be_pressed()
    {
        group.Add(new Mask());
        // The group now ends at 200 across, which cuts the button in half: 250 is outside the
        // mask, 150 inside.
        group.At(Flat.BottomLeft, 0, 0, 200, 1000);
        display.Headless.Frame();
        display.Click(250, 150);
        Assert.Equal(0, clicks);
        display.Click(150, 150);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_handler_that_fails_is_reported_and_the_display_goes_on()
    {
        button.Clicked += () => throw new InvalidOperationException("The shop is closed.");
        display.Click(150, 150);
        display.Click(150, 150);
        // The counting handler was added first, so both clicks count although the second handler
        // throws each time, and each failure is reported.
        Assert.Equal((2, 2), (clicks, display.Headless.Lines.Count(line => line.Text.Contains("The shop is closed.", StringComparison.Ordinal))));
    }
}
