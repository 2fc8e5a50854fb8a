/*
 * Checks when toggles, sliders and drop-downs tell of a change, whether it comes from a click or
 * from code. Handlers write into the shared list heard, and the tests compare that list with what
 * should have been told. Each test has its own display and list.
 */
using Xunit;

namespace Engine.Tests;

/// <summary>Switches, sliders, drop-downs: what the player sets, and what the game sets.</summary>
public sealed class ChoiceTests : IDisposable
{
    readonly Display display = new();
    readonly List<string> heard = [];

    public void Dispose() => display.Dispose();

    [Fact]
    public void A_change_is_told_once_whoever_makes_it_and_not_at_all_when_asked_so()
    {
        var toggle = display.Show(new Toggle(), 0, 0, 100, 100);
        toggle.Changed += on => heard.Add($"toggle {on}");
        var slider = display.Show(new Slider { Max = 10, WholeNumbers = true }, 0, 200, 100, 100);
        slider.Changed += value => heard.Add($"slider {value}");

        // The click turns the toggle on and is told; setting true again is no change. After the
        // silent false, true is a change once more, which makes two entries.
        display.Click(50, 50);
        toggle.IsOn = true;
        toggle.SetIsOnWithoutNotify(false);
        toggle.IsOn = true;
        // A click at 32 of 100 gives 3 on a scale to 10 in whole numbers, so setting 3 again is
        // not told. 4 is set silently, and 99 is held to 10.
        display.Click(32, 250);
        slider.Value = 3;
        slider.SetValueWithoutNotify(4);
        slider.Value = 99;
        Assert.Equal(["toggle True", "toggle True", "slider 3", "slider 10"], heard);
    }

    [Fact]
    public void Of_a_group_one_is_on_and_a_click_on_it_changes_nothing()
    {
        var group = display.Canvas.Add(new ToggleGroup());
        var toggles = new List<Toggle>();
        for (var i = 0; i < 3; i++)
        {
            // The handlers need a copy, because a for loop has one variable for all its turns and
            // they would all read 3.
            var number = i;
            toggles.Add(display.Show(new Toggle { Group = group, IsOn = i == 0 }, i * 100, 0, 100, 100));
            toggles[i].Changed += on => heard.Add($"{number} {on}");
        }

        display.Click(250, 50);
        display.Click(250, 50);
        Assert.Equal(["0 False", "2 True"], heard);
        // Set silently, a toggle still becomes the group's chosen one; only the telling is left
        // out.
        toggles[1].SetIsOnWithoutNotify(true);
        Assert.Equal((toggles[1], 2), (group.Chosen, heard.Count));
    }

    [Fact]
    public void An_open_drop_down_covers_everything_until_one_is_chosen_or_a_click_goes_elsewhere()
    {
        var below = display.Show(new Button(), 0, 0, 1000, 700);
        below.Clicked += () => heard.Add("below");
        var dropDown = display.Show(new DropDown { Options = ["Garden Room", "Library", "Terrace"], Value = -1 }, 100, 750, 300, 72, "Rooms");
        dropDown.Changed += number => heard.Add($"room {number}");

        display.Headless.Play("""
            tap Rooms
            tap Library
            """);
        Assert.Equal(["room 1"], heard);

        display.Click(150, 780);
        Assert.True(dropDown.IsOpen);
        // This point lies on the button below, but the open list takes the click and only closes.
        // The next click gets through.
        display.Click(900, 100);
        Assert.Equal((false, 1), (dropDown.IsOpen, heard.Count));
        display.Click(800, 100);
        Assert.Equal("below", heard[^1]);
    }
}
