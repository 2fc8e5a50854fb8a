namespace Engine;

/// <summary>Does something when it is clicked.</summary>
public class Button : Selectable, IPointerClick
{
    public event Action? Clicked;

    /// <summary>A click spends something that does not come back. A hand that goes on tapping must have had time to read it.</summary>
    public bool IsCostly { get; set; }

    /// <summary>A hand that began to tap at its place before it came is waiting for it, however costly it is.</summary>
    public bool IsExpected { get; set; }

    /// <summary>A click spends real money. A hand that goes on tapping never presses it.</summary>
    public bool IsPrice { get; set; }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (Usable) Clicked?.Invoke();
    }
}
