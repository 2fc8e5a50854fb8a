using Engine;

namespace KestRune.UI.DebugElements;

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

    protected override void Release(T model) => model.OnLabelTextChanged -= ShowLabelText;

    void ShowLabelText(string text) => label.Text = text;
}
