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

    /// <summary>How far the knob has come towards the side where it belongs. It is there at once, unless a clip moves it.</summary>
    public float KnobWay
    {
        get;
        set
        {
            field = value;
            if (Skin.Exists()) Skin.Face = Skin.Face with { On = isOn, Value = isOn ? value : 1 - value };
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
        KnobWay = 1;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (group.Exists()) group.Remove(this);
    }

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
        KnobWay = 1;
        if (grouped && value) group!.TurnedOn(this, notify);
        if (notify) Changed?.Invoke(isOn);
    }
}
