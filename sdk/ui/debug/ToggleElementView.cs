/*
 * Keeps a toggle and its model in step: model events move the toggle, and a touch runs the model's
 * handler and is then stored in the model.
 */
namespace KestRune.UI.DebugElements;

/// <summary>Shows a <see cref="Toggle"/> row.</summary>
public sealed class ToggleElementView : BaseElementViewWithLabelText<Toggle>
{
    public required Engine.Toggle toggle;

    protected override void OnCreated() => toggle.Changed += OnToggled;

    protected override void Init(Toggle model)
    {
        base.Init(model);
        toggle.SetIsOnWithoutNotify(model.IsOn);
        model.OnValueSetWithoutNotify += toggle.SetIsOnWithoutNotify;
        model.OnValueChanged += SetIsOn;
    }

    protected override void Release(Toggle model)
    {
        // Undoes what Init subscribed; otherwise a released model would go on moving this toggle.
        model.OnValueSetWithoutNotify -= toggle.SetIsOnWithoutNotify;
        model.OnValueChanged -= SetIsOn;
        base.Release(model);
    }

    void SetIsOn(bool isOn) => toggle.IsOn = isOn;

    void OnToggled(bool isOn)
    {
        if (Model is not { } model) return;
        model.OnValueChangedHandler?.Invoke(isOn);
        // Runs after the handler, which therefore still sees the old IsOn.
        model.IsOn = isOn;
    }
}
