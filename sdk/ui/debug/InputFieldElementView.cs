using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>Shows an <see cref="InputField"/> row.</summary>
public sealed class InputFieldElementView : BaseElementViewWithLabelText<InputField>
{
    public required TextInput inputField;

    protected override void OnCreated() => inputField.Ended += OnEnded;

    protected override void Init(InputField model)
    {
        base.Init(model);
        inputField.Content = model.ContentType;
        ShowText(model.Text);
        model.OnValueChanged += ShowText;
    }

    protected override void Release(InputField model)
    {
        model.OnValueChanged -= ShowText;
        base.Release(model);
    }

    void ShowText(string text) => inputField.Text = text;

    void OnEnded(string text)
    {
        // A row that is taken away ends its editing too, but half a number is nothing to act on.
        if (!this.Exists() || Model is not { } model) return;
        model.Text = text;
        model.OnEndEditHandler?.Invoke(text);
    }
}
