/*
 * Checks that pointer strokes are turned into directions and that runs of directions are reported
 * as named symbols. Draw starts a headless game, registers one symbol per direction plus two
 * special ones, plays the strokes as pointer input frame by frame, and returns the symbol names
 * the detector reported. The strokes can be spread over many frames, which makes them slow.
 */
using System.Numerics;
using Engine;
using KestRune;
using Xunit;
using static KestRune.GestureDirection;

namespace Tests.Sdk;

public sealed class DebugGesturesTests
{
    /// <summary>
    /// Eight directions leave 45 degrees to each, so a stroke may stray 22.5 degrees either way.
    /// (300, -100) lies about 18 degrees below Right and stays Right; (300, -150) lies about 27
    /// degrees below and becomes DownRight. Positive y is up.
    /// </summary>
    [Theory]
    [InlineData(300, 0, Right)]
    [InlineData(300, 300, UpRight)]
    [InlineData(0, 300, Up)]
    [InlineData(-300, 300, UpLeft)]
    [InlineData(-300, 0, Left)]
    [InlineData(-300, -300, DownLeft)]
    [InlineData(0, -300, Down)]
    [InlineData(300, -300, DownRight)]
    [InlineData(300, -100, Right)]
    [InlineData(300, -150, DownRight)]
    public void A_stroke_goes_the_nearest_way(int x, int y, GestureDirection direction) =>
        Assert.Equal([direction.ToString()], Draw(frames: 1, new Vector2(x, y)));

    [Fact]
    public void Strokes_in_a_row_make_a_symbol_unless_they_are_slow()
    {
        // The two equal strokes at the start count as one direction, so the four strokes read
        // Right, Up, Right.
        Vector2[] strokes = [new(250, 0), new(250, 0), new(0, 250), new(250, 0)];
        Assert.Equal(["step"], Draw(frames: 1, strokes));
        // Over 120 frames each stroke moves only about 2 units a frame. No direction comes of
        // that, and the symbol with the empty list matches.
        Assert.Equal(["rest"], Draw(frames: 120, strokes));
    }

    /// <summary>Half a turn is the edge at which the last direction would be followed by one that does not exist.</summary>
    [Theory]
    [InlineData(-180, Right)]
    [InlineData(179.9f, DownRight)]
    [InlineData(180, Right)]
    public void Every_angle_has_a_direction(float angle, GestureDirection direction) =>
        Assert.Equal(direction, DebugGesturesDetector.DirectionFromAngle(angle));

    static List<string> Draw(int frames, params Vector2[] strokes)
    {
        using var game = HeadlessGame.Start(setup => setup with { WindowSize = new Vector2(1080, 1920) });
        var detector = SceneObject.Create("Gestures").Add(new DebugGesturesDetector { DetectGestures = true });
        foreach (var direction in Enum.GetValues<GestureDirection>()) detector.AddGestureSymbol(direction.ToString(), [direction]);
        detector.AddGestureSymbol("step", [Right, Up, Right]);
        detector.AddGestureSymbol("rest", []);
        var found = new List<string>();
        detector.GestureSymbolDetected += found.Add;

        var input = game.Game.Input;
        input.MovePointer(new Vector2(500, 500));
        input.PressPointer();
        // The press gets a frame of its own, so that the stroke is measured from the starting
        // point.
        game.Frame();
        foreach (var stroke in strokes)
        {
            for (var frame = 0; frame < frames; frame++)
            {
                input.MovePointer(input.Pointer + (stroke / frames));
                game.Frame();
            }
        }

        input.ReleasePointer();
        game.Frame();
        return found;
    }
}
