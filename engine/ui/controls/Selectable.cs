namespace Engine;

/// <summary>The state that a control shows.</summary>
public enum SelectionState
{
    Normal = 0,
    Highlighted = 1,
    Pressed = 2,
    Selected = 3,
    Disabled = 4,
}

/// <summary>
/// The base of buttons, toggles, sliders, drop-downs and text fields. The graphics on its object and below it are its body.
/// </summary>
public class Selectable : Component, IPointerDown, IPointerUp, IPointerHover
{
    bool interactable = true;
    bool inside;
    bool held;

    /// <summary>Shows the state. By default it is the skin on the same object.</summary>
    public ControlSkin? Skin { get; set; }

    /// <summary>Shows the same state, such as the row around a switch.</summary>
    public ControlSkin? Ground { get; set; }

    /// <summary>Its own flag, regardless of the canvas groups around it.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            if (Object != null && Object.ActiveInTree) ShowState();
        }
    }

    /// <summary>How far it looks pressed, 0 to 1, for the clips of a control that has them.</summary>
    public float PressedPart
    {
        get;
        set
        {
            field = value;
            ShowParts();
        }
    }

    /// <summary>How far it looks out of use, likewise.</summary>
    public float DisabledPart
    {
        get;
        set
        {
            field = value;
            ShowParts();
        }
    }

    public SelectionState State
    {
        get
        {
            if (!IsInteractable()) return SelectionState.Disabled;
            if (held && inside) return SelectionState.Pressed;
            if (held || inside) return SelectionState.Highlighted;
            return StateAtRest;
        }
    }

    /// <summary>Gets what is typed, since it was pressed last.</summary>
    protected bool IsSelected => Game.Canvases.Selected == this;

    /// <summary>It can be used at this moment.</summary>
    protected bool Usable => ActiveAndEnabled && IsInteractable();

    SelectionState StateAtRest => IsSelected ? SelectionState.Selected : SelectionState.Normal;

    /// <summary>Its own switch and all groups around it are on.</summary>
    public bool IsInteractable()
    {
        if (!interactable) return false;
        for (var at = Transform; at != null; at = at.Parent)
        {
            if (at.Object.Get<CanvasGroup>() is { Enabled: true, Interactable: false }) return false;
        }

        return true;
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        held = true;
        ShowState();
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        held = false;

        // Not highlighted even under the pointer, because for a held control that state means that the pointer has left it.
        DoStateTransition(IsInteractable() ? StateAtRest : SelectionState.Disabled, instant: false);
    }

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        inside = true;
        ShowState();
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        inside = false;
        ShowState();
    }

    internal void ShowState() => DoStateTransition(State, instant: false);

    internal void GroupChanged() => ShowState();

    internal void SelectionChanged(bool selected)
    {
        if (!Object.ActiveInTree) return;
        ShowState();
        OnSelected(selected);
    }

    /// <summary>Shows a state; called also when it is the one that is shown.</summary>
    protected virtual void DoStateTransition(SelectionState state, bool instant)
    {
        var look = state switch
        {
            SelectionState.Highlighted => ControlState.Hovered,
            SelectionState.Pressed => IsLeftToClips(state) ? ControlState.Hovered : ControlState.Pressed,
            SelectionState.Disabled when !IsLeftToClips(state) => ControlState.Disabled,
            _ => ControlState.Normal,
        };
        if (Skin.Exists()) Skin.ShowState(look, instant);
        if (Ground.Exists()) Ground.ShowState(look, instant);
    }

    /// <summary>Whether clips show this state, so that the transition must not.</summary>
    protected virtual bool IsLeftToClips(SelectionState state) => false;

    protected virtual void ShowParts()
    {
        if (Skin.Exists()) (Skin.PressedPart, Skin.DisabledPart) = (PressedPart, DisabledPart);
        if (Ground.Exists()) (Ground.PressedPart, Ground.DisabledPart) = (PressedPart, DisabledPart);
    }

    /// <summary>Back to the looks of a control that nobody touches.</summary>
    protected virtual void InstantClearState()
    {
        held = false;
        inside = false;
        DoStateTransition(SelectionState.Normal, instant: true);
    }

    protected virtual void OnSelected(bool selected)
    {
    }

    protected override void OnCreated()
    {
        // A copy of a control that is held at the moment is not held itself.
        held = false;
        inside = false;
        Skin ??= Get<ControlSkin>();
    }

    protected override void OnEnabled() => DoStateTransition(State, instant: true);

    protected override void OnDisabled()
    {
        if (IsSelected) Game.Canvases.Select(null);
        InstantClearState();
    }
}
