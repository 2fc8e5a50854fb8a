namespace Engine;

/// <summary>Fades or disables everything below it at once, or lets touches pass through it. Nested groups combine.</summary>
public sealed class CanvasGroup : Component
{
    bool interactable = true;

    public float Alpha { get; set; } = 1;

    /// <summary>When false, the controls below cannot be used, and look disabled.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            if (Object == null || !Object.ActiveInTree) return;
            foreach (var control in Object.GetBelow<Selectable>(alsoInactive: false)) control.GroupChanged();
        }
    }

    /// <summary>When false, touches pass through to whatever lies behind.</summary>
    public bool BlocksTouches { get; set; } = true;
}
