/*
 * Keeps a row's caption equal to its model's, from Init until Release.
 */
using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>The view of a row that has a caption.</summary>
public abstract class BaseElementViewWithLabelText<T> : BaseElementView<T>
    where T : BaseElementModelWithLabelText
{
    public required IShowsText label;

    public IShowsText Label => label;

    protected override void Init(T model)
    {
        model.OnLabelTextChanged += ShowLabelText;
        ShowLabelText(model.LabelText);
    }

    /// <summary>
    /// Must undo the subscription in Init, or a view given another model would still show the old
    /// one's captions.
    /// </summary>
    protected override void Release(T model) => model.OnLabelTextChanged -= ShowLabelText;

    void ShowLabelText(string text) => label.Text = text;
}
