/*
 * Turns the state of the pointer in each frame into press, release, click, drag, hover and scroll
 * calls on scene objects. Run takes a new snapshot of the pointer and then goes through drag,
 * release, press and hover in a fixed order. Press notes what was touched, pressed and may be
 * clicked; StartDrag, Release and OnFocusChanged change or clear these notes. Calls to receivers
 * go through Safely, so an exception in one is written to the journal and the remaining steps
 * still run.
 */
using System.Numerics;

namespace Engine;

/// <summary>Turns what the pointer does into events for what lies below it.</summary>
sealed class PointerInput
{
    readonly RunningGame game;
    readonly Canvases canvases;
    /// <summary>
    /// Objects that were told of the pointer's coming and not yet of its leaving.
    /// </summary>
    readonly List<SceneObject> hovered = [];
    PointerEvent pointer;
    bool down;
    /// <summary>
    /// What lay below the press, even when the hand did not mean it; StartDrag climbs from here.
    /// </summary>
    SceneObject? touched;
    SceneObject? pressed;
    /// <summary>
    /// Null once a drag has begun or the focus is lost, which rules out a click.
    /// </summary>
    SceneObject? toClick;
    Component? dragged;
    Selectable? released;

    public PointerInput(RunningGame game, Canvases canvases)
    {
        this.game = game;
        this.canvases = canvases;
        game.Lifecycle.FocusChanged += OnFocusChanged;
    }

    public Selectable? Selected { get; private set; }

    /// <summary>A movement shorter than this, in pixels, is no drag yet.</summary>
    float DragThreshold => game.Screen.Density / 12;

    public void Run()
    {
        var input = game.Input;
        // The old pointer is still read here: its place gives the movement, and PressedAt has to
        // be carried over until the next press.
        pointer = new()
        {
            Place = input.Pointer,
            Moved = input.Pointer - pointer.Place,
            PressedAt = pointer.PressedAt,
            Scrolled = input.Scrolled,
            IsTouch = input.PointerIsTouch,
        };

        // A control that was pressed looks released for a frame before it looks hovered again.
        if (released.Exists() && released.State == SelectionState.Highlighted) released.ShowState();
        // Cleared before the steps below, since Let may set it again for the next frame.
        released = null;

        if (down) Drag();
        // A release and a new press can fall into one frame, so the old press ends before the new
        // one begins.
        if (down && (input.PointerReleased || input.PointerPressed)) Release();
        if (input.PointerPressed) Press();
        // A tap that began and ended within one frame is pressed above and released here, so it
        // still clicks.
        if (down && !input.PointerDown) Release();
        var below = canvases.Touched(pointer.Place);
        canvases.Hand.Watch();
        // A lifted finger passes null, which makes everything hovered get its exit.
        Hover(pointer.IsTouch && !down ? null : below);
        if (input.Scrolled != Vector2.Zero)
        {
            Tell<IPointerScroll>(Nearest<IPointerScroll>(below), static (receiver, news) => receiver.OnScroll(news));
        }
    }

    public void Select(Selectable? control)
    {
        if (Selected == control) return;
        var before = Selected;
        // Set before the calls, so that a receiver which selects the same control again returns at
        // once.
        Selected = control;
        if (before.Exists()) Safely(static selectable => selectable.SelectionChanged(false), before);
        if (control.Exists()) Safely(static selectable => selectable.SelectionChanged(true), control);
    }

    void Press()
    {
        canvases.Refresh();
        pointer = pointer with { PressedAt = pointer.Place };
        down = true;
        touched = canvases.Touched(pointer.Place);

        // What is not meant to be pressed can still be dragged.
        var meant = canvases.Hand.Press(ControlOf(touched), pointer.Place) ? touched : null;
        toClick = Nearest<IPointerClick>(meant);
        // Without a receiver for the press itself, the one for the click counts as held. Hover
        // needs this set first, because it compares with it while the pointer is down.
        pressed = Nearest<IPointerDown>(meant) ?? toClick;
        Hover(meant);
        // A press on nothing selectable clears the selection.
        Select(Nearest<Selectable>(meant)?.Get<Selectable>());
        Tell<IPointerDown>(pressed, static (receiver, news) => receiver.OnPointerDown(news));
    }

    void Release()
    {
        down = false;
        Let(pressed);

        // What the game did since the last layout counts: a control may have been covered or taken away.
        canvases.Refresh();
        // A click needs the same nearest receiver at the press and now. Sliding off a button and
        // letting go clicks nothing.
        if (toClick.Exists() && Nearest<IPointerClick>(canvases.Touched(pointer.Place)) == toClick)
        {
            Tell<IPointerClick>(toClick, static (receiver, news) => receiver.OnPointerClick(news));
        }

        EndDrag();
        (touched, pressed, toClick) = (null, null, null);
    }

    /// <summary>Losing the focus cancels a press, so that the held button is not clicked now or on coming back.</summary>
    void OnFocusChanged(bool focused)
    {
        if (focused || !down) return;
        // Cleared first, so that Release sends the pointer up and the end of a drag but no click.
        toClick = null;
        Release();
        game.Input.ReleasePointer();
    }

    /// <summary>Tells a control that it is held no longer.</summary>
    void Let(SceneObject? control)
    {
        Tell<IPointerUp>(control, static (receiver, news) => receiver.OnPointerUp(news));
        released = control?.Get<Selectable>();
    }

    void Drag()
    {
        // At a density of 240 the threshold is 20 pixels, so a move by 12, 16 just reaches it.
        // While nobody takes the drag, this is tried again in each frame.
        if (dragged == null && Vector2.Distance(pointer.Place, pointer.PressedAt) >= DragThreshold) StartDrag();
        if (dragged == null) return;
        if (dragged.Exists() && dragged.ActiveAndEnabled) Safely(static (drag, news) => drag.OnDrag(news), (IPointerDrag)dragged);
        else dragged = null;
    }

    void StartDrag()
    {
        for (var at = touched; at.Exists(); at = at.Transform.Parent?.Object)
        {
            if (Receiver<IPointerDrag>(at) is not { } drag || !drag.WantsDrag(pointer.Place - pointer.PressedAt)) continue;
            dragged = (Component)drag;
            // A list that takes the drag from a button inside it makes the button let go at once.
            // A control that drags itself stays pressed until the release.
            if (at != pressed) Let(pressed);
            (pressed, toClick) = (at == pressed ? pressed : null, null);
            Safely(static (receiver, news) => receiver.OnDragStart(news), drag);
            return;
        }
    }

    void EndDrag()
    {
        if (dragged.Exists()) Safely(static (drag, news) => drag.OnDragEnd(news), (IPointerDrag)dragged);
        dragged = null;
    }

    void Hover(SceneObject? over)
    {
        // While something is held, nothing else answers to the pointer.
        if (down && !IsWithin(over, pressed)) over = null;
        // Backwards, since entries are removed on the way. From one button to its neighbour in a
        // panel, the first button gets the exit, the panel stays hovered and the second button is
        // entered below.
        for (var i = hovered.Count - 1; i >= 0; i--)
        {
            var left = hovered[i];
            if (left.Exists() && IsWithin(over, left)) continue;
            hovered.RemoveAt(i);
            Tell<IPointerHover>(left, static (receiver, news) => receiver.OnPointerExit(news));
        }

        for (var at = over; at != null; at = at.Transform.Parent?.Object)
        {
            if (hovered.Contains(at) || Receiver<IPointerHover>(at) == null) continue;
            hovered.Add(at);
            Tell<IPointerHover>(at, static (receiver, news) => receiver.OnPointerEnter(news));
        }
    }

    /// <summary>What a press on an object would use.</summary>
    public static SceneObject? ControlOf(SceneObject? touched)
    {
        var control = Nearest<IPointerClick>(touched) ?? Nearest<IPointerDown>(touched);
        // The nearest click receiver is preferred even to a nearer press receiver. One whose
        // Selectable cannot be used counts as no control, and no parent is tried instead.
        return control?.Get<Selectable>() is { } selectable && !selectable.IsInteractable() ? null : control;
    }

    static bool IsWithin(SceneObject? inner, SceneObject? outer) => inner != null && inner.IsWithin(outer);

    static SceneObject? Nearest<T>(SceneObject? from) where T : class
    {
        for (var at = from; at != null; at = at.Transform.Parent?.Object)
        {
            if (Receiver<T>(at) != null) return at;
        }

        return null;
    }

    /// <summary>
    /// Looks at this one object only and at the component's own switch; Tell also asks whether it
    /// is active.
    /// </summary>
    static T? Receiver<T>(SceneObject on) where T : class
    {
        for (var i = 0; i < on.Components.Count; i++)
        {
            if (on.Components[i] is T { } receiver && on.Components[i] is { Enabled: true, Destroyed: false }) return receiver;
        }

        return null;
    }

    /// <summary>
    /// Tells every fitting component of the object, not just the first. The count is read at each
    /// step, so the index stays in range when a receiver removes components.
    /// </summary>
    void Tell<T>(SceneObject? receiver, Action<T, PointerEvent> call) where T : class
    {
        if (!receiver.Exists()) return;
        for (var i = 0; i < receiver.Components.Count; i++)
        {
            // An earlier receiver may have switched off the others.
            if (receiver.Components[i] is T heard && receiver.Components[i].ActiveAndEnabled) Safely(call, heard);
        }
    }

    void Safely<T>(Action<T, PointerEvent> call, T receiver)
    {
        try
        {
            call(receiver, pointer);
        }
        catch (Exception error)
        {
            game.Journal.Exception(error);
        }
    }

    void Safely(Action<Selectable> call, Selectable receiver)
    {
        try
        {
            call(receiver);
        }
        catch (Exception error)
        {
            game.Journal.Exception(error);
        }
    }
}
