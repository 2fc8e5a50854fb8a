using Engine;

namespace KestRune.UI.DebugElements;

public sealed class DropdownElementView : BaseElementViewWithLabelText<Dropdown>
{
    public required DropDown dropdown;

    protected override void OnCreated() => dropdown.Changed += index => Model?.Choose(index);

    protected override void Init(Dropdown model)
    {
        base.Init(model);
        dropdown.Options = model.Options;
        ShowCurrentIndex();
        model.CurrentIndexChanged += ShowCurrentIndex;
    }

    protected override void Release(Dropdown model)
    {
        model.CurrentIndexChanged -= ShowCurrentIndex;
        base.Release(model);
    }

    void ShowCurrentIndex()
    {
        if (Model is { } model) dropdown.SetValueWithoutNotify(model.CurrentIndex);
    }
}
