namespace Engine;

/// <summary>Does something when it is clicked.</summary>
public class Button : Selectable, IPointerClick
{
    public event Action? Clicked;

    /// <summary>A click spends money, or something else that does not come back. A hand that goes on tapping does not press it.</summary>
    public bool IsCostly { get; set; }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (Usable) Clicked?.Invoke();
    }
}
