namespace Engine;

/// <summary>The bodies of screens that do not fill the window.</summary>
public static class SheetParts
{
    const int FromWindow = 38;

    /// <summary>As high as its content and in the middle of the screen. What does not fit is scrolled to below the title.</summary>
    public static SceneObject Sheet(this Style style, float width, string title, params ReadOnlySpan<SceneObject> content)
    {
        var body = Body(style, style.Gap, style.Title.Label(title, TextAlign.Middle), style.Rule(), Flat.Scrolling("Content", Flat.Column(style.Gap, content)));
        body.Add(Outside(style.CloseButton().At(Flat.TopRight, -style.Margin, -style.Margin, style.IconButtonSize, style.IconButtonSize)));
        return InTheMiddle(body.Sized(width, 0));
    }

    /// <summary>A question or a message. Its buttons stand side by side, the one that goes on first.</summary>
    public static SceneObject Popup(this Style style, string title, string text, params ReadOnlySpan<SceneObject> buttons)
    {
        foreach (var button in buttons) button.Sized(1, style.ButtonHeight);
        var row = Flat.Row(style.Gap, buttons);
        row.Get<HorizontalLayout>()!.ExpandsWidth = true;
        var words = style.Quiet.Label(text, TextAlign.Middle);
        words.Name = "Text";
        var body = Body(style, style.Gap * 1.5f, style.Title.Label(title, TextAlign.Middle), style.Rule(), words, row);
        return InTheMiddle(body.Sized(style.PopupWidth, 0));
    }

    static SceneObject Body(Style style, float gap, params ReadOnlySpan<SceneObject> parts)
    {
        var body = Flat.Column(gap, parts);
        body.Name = "Sheet";
        body.Get<VerticalLayout>()!.Padding = new((int)style.PopupInset);
        body.Add(new ControlSkin(style.Looks.Sheet));
        parts[0].Name = "Title";
        return body;
    }

    /// <summary>Written for a wide window, and larger in a tall one.</summary>
    static SceneObject InTheMiddle(SceneObject body) =>
        Flat.New("Screen", new Zoomed(), new VerticalLayout { Padding = new(FromWindow), Alignment = Flat.Middle, ControlsWidth = true, ControlsHeight = true })
            .With(body).Filling();

    static SceneObject Outside(SceneObject element)
    {
        element.Get<LayoutElement>()!.IgnoreLayout = true;
        return element;
    }
}
