namespace Engine;

/// <summary>What the player sets, chooses or types.</summary>
public static class ChoiceParts
{
    public static SceneObject Switch(this Style style, string name, bool on = false, Toggle? toggle = null)
    {
        toggle ??= new();
        toggle.SetIsOnWithoutNotify(on);
        return Controls.New(name, style.Looks.Switch, behaviour: toggle).Sized(style.SwitchWidth, style.SwitchHeight);
    }

    public static SceneObject Slider(this Style style, string name, float value = 0, Slider? slider = null)
    {
        slider ??= new();
        slider.SetValueWithoutNotify(value);
        return Controls.New(name, style.Looks.Slider, behaviour: slider).Sized(0, style.SliderHeight);
    }

    /// <summary>Side by side; the first one is chosen.</summary>
    public static SceneObject Tabs(this Style style, string name, params ReadOnlySpan<(string Name, string Text)> tabs)
    {
        var group = new ToggleGroup();
        var made = Controls.New(name, style.Looks.Tabs, behaviour: group).Sized(0, style.TabsHeight);
        made.Add(new HorizontalLayout
        {
            Padding = new((int)style.TabsInset),
            ControlsWidth = true,
            ControlsHeight = true,
            ExpandsWidth = true,
            ExpandsHeight = true,
        });
        foreach (var (tab, text) in tabs)
        {
            var toggle = new Toggle { Group = group, IsOn = made.Transform.ChildCount == 0 };
            made.Add(Controls.New(tab, style.Looks.Tab, new() { Text = text }, toggle).Sized(1, 0));
        }

        return made;
    }

    /// <summary>One of several; those in a group exclude each other.</summary>
    public static SceneObject Choice(this Style style, string name, string text, ToggleGroup? group = null) =>
        Controls.New(name, style.Looks.Choice, new() { Text = text }, new Toggle { Group = group }).Sized(0, style.RowHeight);

    public static SceneObject DropDown(this Style style, string name, IReadOnlyList<string> options, int chosen = 0)
    {
        var dropDown = new DropDown { Options = options };
        dropDown.SetValueWithoutNotify(chosen);
        return Controls.New(name, style.Looks.DropDown, behaviour: dropDown).Sized(0, style.FieldHeight);
    }

    public static SceneObject TextField(this Style style, string name, string hint = "", TextContent content = TextContent.Standard) =>
        Controls.New(name, style.Looks.TextField, behaviour: new TextInput { Placeholder = hint, Content = content }).Sized(0, style.FieldHeight);

    public static SceneObject TextArea(this Style style, string name, string hint, float height) =>
        Controls.New(name, style.Looks.TextArea, behaviour: new TextInput { Placeholder = hint }).Sized(0, height);
}
