/*
 * Tries out widgets one at a time on a fresh display and checks what they have done after some
 * frames. Flat widgets go onto its canvas, while Placed puts a component into the first scene at a
 * given position and returns it. Most effects come only with the frames, so a test runs the game
 * between setting up and looking; Near then allows for small errors of calculation.
 */
using System.Numerics;
using Blackjack;
using Blackjack.Scripts.UI;
using Engine;
using Engine.Tests;
using KestRune;
using KestRune.UI;
using Kestrune.Platform.Extra;
using Xunit;

namespace Tests.Screens;

/// <summary>Small components that a template or a room can place.</summary>
public sealed class WidgetsTests : IDisposable
{
    readonly Display display = new();

    public void Dispose() => display.Dispose();

    [Fact]
    public void A_marker_stays_over_its_thing_and_a_thing_below_its_element()
    {
        var camera = Placed(new Camera { FieldOfView = 90 }, new(0, 2, 2));
        Placed(new FollowWorldSpaceObjectTarget("Shoe"), new(1, 2, 0));
        var marker = display.Show(new FollowWorldSpaceObject("Shoe"), 0, 0, 0, 0);
        // Names are matched by case: no target is called "shoe", so this marker has nothing to
        // follow and has to switch itself off.
        var lost = display.Show(new FollowWorldSpaceObject("shoe"), 0, 0, 0, 0);
        var thing = Placed(new FollowUIObject(marker.Transform, camera));
        display.Headless.Run(seconds: 0.1);
        // The camera is 2 away with a view of 90 degrees, so it sees 2 units to each side of its
        // middle. The target is 1 unit aside, half way to the edge: 500 + 250 = 750. The thing
        // then goes the opposite way, from the marker's place on the screen back to the target's
        // place in the room.
        Near(new(750, 500, 0), marker.Transform.Position);
        Near(new(1, 2, 0), thing.Transform.Position);
        Assert.False(lost.Enabled);
    }

    [Theory]
    [InlineData(false, 80)]
    [InlineData(true, 100)]
    public void What_floats_goes_to_both_sides_and_what_bounces_to_one(bool bounce, float lowest)
    {
        // The rest height is 100 and the motion 20. Floating swings between 80 and 120, while
        // bouncing never goes below 100.
        var place = display.Show(new SineWaveAnimation { animationMotion = new(0, 20), bounce = bounce }, 0, 100, 0, 0).Object.Place();
        var heights = new List<float>();
        // Runs for 2π seconds, a full turn of a sine at one radian per second, so both the highest
        // and the lowest point are among the samples.
        for (; display.Game.Clock.GameSeconds < Math.Tau; display.Headless.Frame()) heights.Add(place.AnchoredPosition.Y);
        Assert.Equal((lowest, 120), (MathF.Round(heights.Min()), MathF.Round(heights.Max())));
    }

    [Theory]
    [InlineData("<link=\"https://rules.example/\">The rules</link>", 1)]
    [InlineData("<link=\"file:///etc/passwd\">The rules</link>", 0)]
    [InlineData("The rules", 0)]
    public void Only_a_link_to_a_page_opens_anything(string text, int pages)
    {
        var opened = new List<Uri>();
        // Takes the place of what would open the page, so the test only collects the addresses.
        display.Game.Device.OpenWith = opened.Add;
        var label = display.Canvas.Add(display.Game.Style.Body.Label(text).At(Flat.BottomLeft, 0, 0, 400, 40));
        label.Get<Label>()!.Touchable = true;
        label.Add(new RichTextLinkHandler());
        display.Headless.Frame();
        // Within the label, which covers 400 by 40 from the bottom left corner, and on its text.
        display.Click(20, 20);
        Assert.Equal(pages, opened.Count);
    }

    [Fact]
    public void A_popup_grows_with_its_text()
    {
        var text = display.Canvas.Add(Flat.New("Text").At(Flat.BottomLeft, 0, 0, 100, 250));
        var popup = display.Canvas.Add(Flat.New("Popup").At(Flat.BottomLeft, 0, 0, 300, 50));
        popup.Add(new SimplePopupHeightSetter(text.Place(), popup.Place()));
        display.Headless.Run(seconds: 0.1);
        // The height becomes that of the text plus 10, so 250 + 10 = 260; the width stays as it
        // was.
        Assert.Equal(new(300, 260), popup.Place().Size);
    }

    [Fact]
    public void Fireworks_wait_a_moment_and_stay_dark_when_their_room_is_left_before()
    {
        var sparks = display.Game.Scenes.First.Add(new SceneObject("Sparks") { Active = false });
        var fireworks = Placed(new FireworksController(sparks));
        display.Headless.Run(seconds: 0.1);
        // Left after 0.1 seconds, while the wait is still running. The sparks must stay dark a
        // whole second later, so leaving has to end the wait and not just delay it.
        fireworks.Object.Active = false;
        display.Headless.Run(seconds: 1);
        Assert.False(sparks.Active);
        // Coming back starts the wait anew, and one second is enough for it.
        fireworks.Object.Active = true;
        display.Headless.Run(seconds: 1);
        Assert.True(sparks.Active);
    }

    [Fact]
    public void A_hand_and_a_far_background_follow_what_moves()
    {
        var header = display.Game.Scenes.First.Add(new SceneObject("Header")).Transform;
        var (hand, mountains) = (Placed(new HandPoint(header)), Placed(new MountainsParallax(header), new(0, 1, 0)));
        header.Position = new(4, 3, 0);
        display.Headless.Run(seconds: 0.1);
        // The hand is at the origin and the header at a distance of 5, so the hand's forward axis
        // must point along (4, 3, 0) / 5 = (0.8, 0.6, 0).
        Near(new(0.8f, 0.6f, 0), Vector3.Transform(Vector3.UnitZ, hand.Transform.Rotation));
        Near(new(0, 5, 0), mountains.Transform.Position);
    }

    [Fact]
    public void Things_of_a_kind_lie_side_by_side_each_turned_a_little()
    {
        var row = Placed(new DebugChipLayout { XSpacing = 2 });
        var things = Enumerable.Range(0, 10).Select(_ => row.Object.Add(new SceneObject("Chip", new RandomiseYRotation(10))).Transform).ToList();
        row.SetLayout();
        display.Headless.Frame();
        // Ten things at a spacing of 2 with the first at 0 put the last at 9 * 2 = 18.
        Near(new(18, 0, 0), things[^1].Position);
        var sideways = things.Select(thing => Vector3.Transform(Vector3.UnitZ, thing.Rotation).X).ToList();
        // A turn by 10 degrees moves the forward axis sideways by sin 10° ≈ 0.174, so 0.18 leaves
        // a little room. The next check makes sure that the turns are not all the same.
        Assert.All(sideways, part => Assert.InRange(part, -0.18f, 0.18f));
        Assert.True(sideways.Distinct().Count() > 1);
    }

    [Fact]
    public void An_element_tells_the_place_that_it_takes_with_its_scale()
    {
        var place = display.Canvas.Add(Flat.New("Element").At(Flat.BottomLeft, 100, 50, 40, 20)).Place();
        place.LocalScale = new(2);
        display.Headless.Frame();
        // The scale doubles 40 by 20 to 80 by 40, and the lower left corner stays at (100, 50).
        Assert.Equal(new Box(100, 50, 80, 40), place.GetWorldRect());
    }

    [Fact]
    public void A_round_progress_bar_fills_the_picture_on_its_own_object()
    {
        var bar = display.Show(new CircleProgressbar(), 0, 0, 100, 100);
        bar.Progress = 0.25f;
        Assert.Equal((0.25f, 0.25f), (bar.Progress, bar.Get<Picture>()!.FillAmount));
    }

    static void Near(Vector3 expected, Vector3 seen) => Assert.True(Vector3.Distance(expected, seen) < 0.01f, $"{seen} is not {expected}.");

    T Placed<T>(T component, Vector3 place = default)
        where T : Component
    {
        var thing = new SceneObject("Thing", component);
        // Set before the thing joins the scene, so a component that reads its position on arrival
        // already finds the right one.
        thing.Transform.LocalPosition = place;
        display.Game.Scenes.First.Add(thing);
        return component;
    }
}
