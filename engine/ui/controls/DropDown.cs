using System.Numerics;

namespace Engine;

/// <summary>Chooses one of several texts from a list that opens when it is clicked.</summary>
public class DropDown : Selectable, IPointerClick
{
    /// <summary>The drawing order of the open list: above all screens.</summary>
    const int ListOrder = 30_000;

    IReadOnlyList<string> options = [];
    int value;
    [StartsFresh]
    SceneObject? list;
    Vector2 windowAtOpening;

    /// <summary>Raised for every change, whether the player or the game made it.</summary>
    public event Action<int>? Changed;

    /// <summary>The player has picked the option that was chosen already.</summary>
    public event Action<int>? ChosenAgain;

    public IReadOnlyList<string> Options
    {
        get => options;
        set
        {
            options = value;
            Show();
        }
    }

    /// <summary>The number of the chosen option; -1 for none.</summary>
    public int Value
    {
        get => value;
        set => Set(value, notify: true);
    }

    public bool IsOpen => list.Exists();

    public void SetValueWithoutNotify(int newValue) => Set(newValue, notify: false);

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (!Usable) return;
        if (IsOpen) Close();
        else Open();
    }

    public void Open()
    {
        if (IsOpen) return;
        var root = Object.GetAbove<Canvas>()!.Root.Object;
        list = DropDownList.Build(this, root.Place(), Choose, Close);
        list.Get<Canvas>()!.Order = ListOrder;
        root.Add(list);
        windowAtOpening = Game.Screen.Size;
        Show();
    }

    public void Close()
    {
        if (list.Exists()) list.Destroy();
        list = null;
        Show();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Show();
    }

    protected override void OnDisabled()
    {
        Close();
        base.OnDisabled();
    }

    // Closes the list when the drop-down moves, since the list would not follow.
    protected override void OnUpdate()
    {
        if (IsOpen && windowAtOpening != Game.Screen.Size) Close();
    }

    void Choose(int number)
    {
        Close();
        if (number == value) ChosenAgain?.Invoke(number);
        else Value = number;
    }

    void Set(int wanted, bool notify)
    {
        if (wanted == value) return;
        value = wanted;
        Show();
        if (notify) Changed?.Invoke(value);
    }

    void Show()
    {
        if (Skin.Exists()) Skin.Face = Skin.Face with { Text = value >= 0 && value < options.Count ? options[value] : "", On = IsOpen };
    }
}
