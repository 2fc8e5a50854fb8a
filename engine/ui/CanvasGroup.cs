namespace Engine;

/// <summary>Fades, locks or lets through everything below it at once. Groups inside groups add up.</summary>
public sealed class CanvasGroup : Component
{
    bool interactable = true;

    public float Alpha { get; set; } = 1;

    /// <summary>Off, no control below can be used, and all show it.</summary>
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

    /// <summary>Off, touches go through to whatever lies below.</summary>
    public bool BlocksTouches { get; set; } = true;
}
