/*
 * Mirrors the model's usability on an engine button and passes clicks to the model.
 */
namespace KestRune.UI.DebugElements;

/// <summary>Shows a <see cref="Button"/> row.</summary>
public sealed class ButtonElementView : BaseElementViewWithLabelText<Button>
{
    public required Engine.Button button;

    /// <summary>
    /// Subscribed once for the view's life; the model is looked up at each click, so rebinding
    /// needs no new handler.
    /// </summary>
    protected override void OnCreated() => button.Clicked += () => Model?.OnClick?.Invoke();

    protected override void Init(Button model)
    {
        base.Init(model);
        model.OnInteractableChanged += SetInteractable;
        SetInteractable(model.Interactable);
    }

    protected override void Release(Button model)
    {
        model.OnInteractableChanged -= SetInteractable;
        base.Release(model);
    }

    void SetInteractable(bool interactable) => button.Interactable = interactable;
}
