using System.Numerics;

namespace Engine;

/// <summary>All canvases in their drawing order: gives the input to the topmost control, lays out what changed and lists what is shown.</summary>
public sealed class Canvases
{
    readonly RunningGame game;
    readonly CanvasWalk walk = new();
    readonly FlatDrawing drawing = new();
    readonly PointerInput pointer;
    readonly ControlFinder finder;
    Vector2 fittedTo;

    internal Canvases(RunningGame game)
    {
        this.game = game;
        Hand = new(game);
        pointer = new(game, this);
        finder = new(game, this);
    }

    /// <summary>What the flat display shows in this frame, the first item at the back.</summary>
    public ReadOnlySpan<FlatItem> DrawList => drawing.Items;

    /// <summary>The control that was pressed last, which gets what is typed.</summary>
    public Selectable? Selected => pointer.Selected.Exists() ? pointer.Selected : null;

    /// <summary>Also draws what an opaque cover hides, so that the slow first drawing is done before the cover goes.</summary>
    public bool DrawsBehindCovers
    {
        get => drawing.KeepsHidden;
        set => drawing.KeepsHidden = value;
    }

    internal ReadOnlySpan<FlatElement> Elements => walk.Elements;

    internal MeshTouches MeshTouches { get; } = new();

    internal TappingHand Hand { get; }

    /// <summary>Selects a control, or none, as if it had been pressed.</summary>
    public void Select(Selectable? control) => pointer.Select(control);

    /// <summary>The topmost control of that name that a press would reach now.</summary>
    public SceneObject? FindControl(string name) => finder.Find(name);

    /// <summary>Where a press reaches a control, in window pixels; null while it is covered, cut off or out of use.</summary>
    public Vector2? VisibleMiddle(SceneObject control) => finder.VisibleMiddle(control);

    /// <summary>Scrolls the lists around the first usable control of that name so that it comes into view. False when nothing had to move.</summary>
    public bool ScrollTo(string name) => finder.ScrollTo(name);

    /// <summary>What the topmost visible object of that name shows in letters, its tags left out; null without such an object.</summary>
    public string? TextOf(string name) => finder.TextOf(name);

    internal void Add(Canvas canvas) => walk.Add(canvas);

    internal void Remove(Canvas canvas) => walk.Remove(canvas);

    internal void HandleInput()
    {
        if (fittedTo != game.Screen.Size) LayOut();
        pointer.Run();
    }

    internal void LayOut()
    {
        fittedTo = game.Screen.Size;
        walk.FitToWindow(fittedTo);
        walk.CollectLayouts();
        RunLayouts();
        walk.CollectElements();
        drawing.Begin(fittedTo);
        foreach (ref readonly var element in walk.Elements) Draw(element);
    }

    /// <summary>Updates the list of touchable elements with what has changed since the last layout.</summary>
    internal void Refresh() => walk.CollectElements();

    /// <summary>The topmost thing at a pixel that takes touches: on a canvas, or else in the room.</summary>
    internal SceneObject? Touched(Vector2 pixel)
    {
        var elements = walk.Elements;
        for (var i = elements.Length - 1; i >= 0; i--)
        {
            if (elements[i].Touchable && elements[i].Graphic.ActiveAndEnabled && elements[i].Covers(pixel)) return elements[i].Graphic.Object;
        }

        return MeshTouches.At(pixel, game.Screen.Size);
    }

    void Draw(in FlatElement element)
    {
        try
        {
            drawing.Draw(element);
        }
        catch (Exception error)
        {
            game.Journal.Exception(error);
        }
    }

    void RunLayouts()
    {
        RunLayouts(Axis.X);
        RunLayouts(Axis.Y);
    }

    void RunLayouts(Axis axis)
    {
        var layouts = walk.Layouts;
        for (var i = layouts.Count - 1; i >= 0; i--) layouts[i].Measure(axis);
        for (var i = 0; i < layouts.Count; i++) layouts[i].Arrange(axis);
    }
}
