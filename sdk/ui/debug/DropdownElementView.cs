using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>Shows a <see cref="Dropdown"/> row.</summary>
public sealed class DropdownElementView : BaseElementViewWithLabelText<Dropdown>
{
    public required DropDown dropdown;

    protected override void OnCreated()
    {
        // A choice may be a command, so choosing the option that is already shown has to count too.
        dropdown.Changed += Choose;
        dropdown.ChosenAgain += Choose;
    }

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

    void Choose(int index) => Model?.Choose(index);

    void ShowCurrentIndex()
    {
        if (Model is { } model) dropdown.SetValueWithoutNotify(model.CurrentIndex);
    }
}
