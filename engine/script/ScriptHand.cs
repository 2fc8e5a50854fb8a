/*
 * Turns each script step into a lazy sequence: a yield lets one frame pass, and the end lets the
 * player begin the next step before another frame runs. Input is therefore sent when a step's turn
 * comes, not when its sequence is created. Taps and drags share one routine, which waits until the
 * control can be reached before it presses. A step fails by throwing a ScriptException, which the
 * player reports with the step's line.
 */
using System.Numerics;

namespace Engine;

/// <summary>Carries out the steps of a script as a player would: it finds what is shown, and touches it where it can be reached.</summary>
sealed class ScriptHand
{
    const double Patience = 10;
    const int DragFrames = 15;

    readonly RunningGame game;
    readonly IScriptWindow window;

    public ScriptHand(RunningGame game, IScriptWindow window)
    {
        this.game = game;
        this.window = window;
    }

    double Now => game.Clock.SinceStart.TotalSeconds;

    /// <summary>Time limits count a slow frame only as far as the game's own time does.</summary>
    double LastFrame => Math.Min(game.Clock.RealFrameSeconds, GameLoop.LongestGameFrame.TotalSeconds);

    public IEnumerable<object?> Wait(double seconds)
    {
        // Frame times are fractions: without the allowance a wait of ten frames would sometimes take eleven.
        for (var end = Now + seconds - 1e-6; Now < end;) yield return null;
    }

    public IEnumerable<object?> Tap(string name) => Touch(name, Vector2.Zero, must: true);

    public IEnumerable<object?> TryTap(string name) => Touch(name, Vector2.Zero, must: false);

    public IEnumerable<object?> Drag(string name, Vector2 distance) => Touch(name, distance, must: true);

    public IEnumerable<object?> Key(string name)
    {
        game.Input.PressKey(name);
        // A one-character name also types that character, while "Escape" or "Command+V" only
        // presses.
        if (name.Length == 1) game.Input.Type(name);
        yield return null;
    }

    public IEnumerable<object?> Type(string text)
    {
        game.Input.Type(text);
        yield return null;
    }

    public IEnumerable<object?> Resize(int width, int height)
    {
        window.Resize(width, height);
        // The size is checked before waiting, so a window that already fits costs no frame.
        for (var waited = 0.0; game.Screen.Size != new Vector2(width, height); waited += LastFrame)
        {
            if (waited >= Patience) throw new ScriptException($"the window has {game.Screen.Size.X}x{game.Screen.Size.Y} pixels");
            yield return null;
        }
    }

    public IEnumerable<object?> Pause(double seconds)
    {
        window.Hide(TimeSpan.FromSeconds(seconds));
        yield return null;
    }

    public IEnumerable<object?> Expect(string name, string text)
    {
        // Looks once and does not wait, so a text that appears later needs a wait step first.
        var shown = game.Canvases.TextOf(name) ?? throw new ScriptException($"there is no \"{name}\"");
        if (shown != text) throw new ScriptException($"it shows \"{shown}\"");
        yield break;
    }

    public IEnumerable<object?> Picture(string file)
    {
        window.SavePicture(file);
        yield return null;
    }

    public IEnumerable<object?> Quit()
    {
        game.WantsToQuit = true;
        yield break;
    }

    IEnumerable<object?> Touch(string name, Vector2 distance, bool must)
    {
        Vector2? found;
        for (var waited = 0.0; (found = PlaceOf(name)) == null; waited += LastFrame)
        {
            var scrolled = game.Canvases.ScrollTo(name);
            // A "try" gives up at once if nothing scrolled; while scrolling goes on, it keeps
            // looking until Patience runs out.
            if (!must && (!scrolled || waited >= Patience)) yield break;
            if (waited >= Patience) throw new ScriptException($"\"{name}\" could not be touched for {Patience} seconds");
            yield return null;
        }

        // Tap as a finger, so that the control is not left hovered.
        var place = found.Value;
        game.Input.MovePointer(place, touch: true);
        game.Input.PressPointer();
        yield return null;
        // A tap has no distance and skips this loop. A drag of 150 pixels moves 10 a frame and
        // lands exactly on 150 at step 15.
        for (var step = 1; distance != Vector2.Zero && step <= DragFrames; step++)
        {
            game.Input.MovePointer(place + (distance * step / DragFrames), touch: true);
            yield return null;
        }

        game.Input.ReleasePointer();
        yield return null;
    }

    /// <summary>
    /// An unknown name gives null, which Touch takes as "not yet", so a control may still appear.
    /// </summary>
    Vector2? PlaceOf(string name) => game.Canvases.FindControl(name) is { } control ? game.Canvases.VisibleMiddle(control) : null;
}
