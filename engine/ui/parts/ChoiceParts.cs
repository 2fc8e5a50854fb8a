/*
 * Each method pairs a behaviour, which holds the value or text, with a look from the style, and
 * has Controls.New join them into one object before it is sized. Callers reach the behaviour again
 * through Get on the returned object.
 */
namespace Engine;

/// <summary>Builds the controls in which the player sets, chooses or types something.</summary>
public static class ChoiceParts
{
    public static SceneObject Slider(this Style style, string name, float value = 0, Slider? slider = null)
    {
        slider ??= new();
        // Overwrites what a passed-in slider held, with 0 if no value is given, without notifying
        // its listeners.
        slider.SetValueWithoutNotify(value);
        return Controls.New(name, style.Looks.Slider, behaviour: slider).Sized(0, style.SliderHeight);
    }

    public static SceneObject DropDown(this Style style, string name, IReadOnlyList<string> options, int chosen = 0)
    {
        var dropDown = new DropDown { Options = options };
        dropDown.SetValueWithoutNotify(chosen);
        return Controls.New(name, style.Looks.DropDown, behaviour: dropDown).Sized(0, style.FieldHeight);
    }

    public static SceneObject TextField(this Style style, string name, string hint = "", TextContent content = TextContent.Standard) =>
        Controls.New(name, style.Looks.TextField, behaviour: new TextInput { Placeholder = hint, Content = content }).Sized(0, style.FieldHeight);

    /// <summary>
    /// The caller gives the height here, since the style's field height serves the single-line
    /// controls.
    /// </summary>
    public static SceneObject TextArea(this Style style, string name, string hint, float height) =>
        Controls.New(name, style.Looks.TextArea, behaviour: new TextInput { Placeholder = hint, ManyLines = true }).Sized(0, height);
}
