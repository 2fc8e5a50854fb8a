namespace Engine;

/// <summary>Does something when it is clicked.</summary>
public class Button : Selectable, IPointerClick
{
    public event Action? Clicked;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (Usable) Clicked?.Invoke();
    }
}
