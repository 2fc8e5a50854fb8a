/*
 * Writes a model's text into a label through the model's own format string, and copies the bare
 * text when the button is clicked.
 */
using System.Globalization;
using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>Shows a <see cref="Label"/> row.</summary>
public sealed class LabelElementView : BaseElementView<Label>
{
    public required Engine.Button button;
    public required IShowsText label;

    protected override void OnCreated() => button.Clicked += Copy;

    protected override void Init(Label model) =>
        label.Text = string.Format(CultureInfo.InvariantCulture, model.LabelTextFormat, model.TextToCopy);

    protected override void Release(Label model)
    {
    }

    void Copy()
    {
        // With no model, or null or empty text, the clipboard keeps its content and OnCopied is
        // not run.
        if (Model is not { TextToCopy.Length: > 0 } model) return;
        Game.Device.Clipboard.Text = model.TextToCopy;
        model.OnCopied?.Invoke();
    }
}
