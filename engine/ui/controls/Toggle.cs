namespace Engine;

/// <summary>Is on or off, and changes with every click.</summary>
public class Toggle : Selectable, IPointerClick
{
    bool isOn;
    ToggleGroup? group;

    /// <summary>Raised for every change, whether the player or the game made it.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => isOn;
        set => Set(value, notify: true);
    }

    /// <summary>At most one toggle of a group is on.</summary>
    public ToggleGroup? Group
    {
        get => group;
        set
        {
            if (group.Exists()) group.Remove(this);
            group = value;
            if (Object != null && Object.ActiveInTree) JoinGroup();
        }
    }

    public void SetIsOnWithoutNotify(bool value) => Set(value, notify: false);

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (Usable) IsOn = !IsOn;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        JoinGroup();
        ShowValue(instant: true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (group.Exists()) group.Remove(this);
    }

    protected override void OnUpdate()
    {
        if (Skin.Exists() && Skin.Face.Value != Target) ShowValue(instant: false);
    }

    float Target => isOn ? 1 : 0;

    void JoinGroup()
    {
        if (!group.Exists()) return;
        group.Add(this);
        if (isOn) group.TurnedOn(this, notify: true);
    }

    void Set(bool value, bool notify)
    {
        if (isOn == value) return;
        var grouped = group.Exists() && Object != null && Object.ActiveInTree;
        if (grouped && !value && !group!.MayTurnOff(this)) return;
        isOn = value;
        if (Skin.Exists()) Skin.Face = Skin.Face with { On = isOn };
        if (grouped && value) group!.TurnedOn(this, notify);
        if (notify) Changed?.Invoke(isOn);
    }

    /// <summary>Moves the knob towards 0 or 1.</summary>
    void ShowValue(bool instant)
    {
        if (!Skin.Exists()) return;
        var step = instant ? 1 : Game.Clock.RealFrameSeconds / Math.Max(0.001f, Game.Style.SwitchMoves);
        var value = Skin.Face.Value;
        value = isOn ? Math.Min(1, value + step) : Math.Max(0, value - step);
        Skin.Face = Skin.Face with { On = isOn, Value = value };
    }
}
