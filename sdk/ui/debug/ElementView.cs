/*
 * Picks the view that matches the type of the row's model and hides the others. On each model
 * update all views are hidden first, then Show sizes the row and binds the model to the chosen
 * view.
 */
using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>A row that can show any model: it holds a view of every kind and shows the one that fits.</summary>
public sealed class ElementView : ListViewCell<IElementModel>
{
    public required LayoutElement layoutElement;
    public LabelElementView? labelView;
    public ButtonElementView? buttonView;
    public ToggleElementView? toggleView;
    public InputFieldElementView? inputFieldView;
    public SliderElementView? sliderView;
    public DropdownElementView? dropdownView;

    protected override void ModelUpdated()
    {
        // Hiding also unbinds, so a reused row stops following its former model.
        foreach (var view in Object.GetBelow<IElementView>()) view.Hide();
        // A model of another type, or null, matches no case and leaves the row empty.
        switch (Model)
        {
            case Label label: Show(labelView, label); break;
            case Button button: Show(buttonView, button); break;
            case Toggle toggle: Show(toggleView, toggle); break;
            case InputField inputField: Show(inputFieldView, inputField); break;
            case Slider slider: Show(sliderView, slider); break;
            case Dropdown dropdown: Show(dropdownView, dropdown); break;
        }
    }

    void Show<T>(BaseElementView<T>? view, T model)
        where T : class, IElementModel
    {
        if (!view.Exists()) return;
        if (view.LayoutElement is { } needed)
        {
            // The row takes over the size that the chosen view asks for; without one it keeps its
            // last size.
            layoutElement.PreferredHeight = needed.PreferredHeight;
            layoutElement.PreferredWidth = needed.PreferredWidth;
        }

        view.SetModel(model);
    }
}
