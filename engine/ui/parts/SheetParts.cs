namespace Engine;

/// <summary>The bodies of screens that do not fill the window.</summary>
public static class SheetParts
{
    const int AboveTitle = 22;
    const int BelowRule = 16;
    const int BelowList = 18;
    const int BelowButtons = 36;
    const float BetweenGroups = 28;

    /// <summary>As high as its content and in the middle of the screen. What does not fit is scrolled to below the title.</summary>
    public static SceneObject Sheet(this Style style, float width, string title, params ReadOnlySpan<SceneObject> content)
    {
        var close = style.CloseButton().At(Flat.TopRight, -28, -24, style.IconButtonSize, style.IconButtonSize);
        close.Get<LayoutElement>()!.IgnoreLayout = true;
        var column = Flat.Column(BetweenGroups, content);
        var list = Flat.Scrolling("Content", column);
        list.Add(Controls.New("Ends", style.Looks.ListEnds, behaviour: new ListEnds(list.Get<ScrollView>()!)).Filling());
        return Screen(style, Body(style, width, style.Title, title, list, BelowList).With(close));
    }

    /// <summary>
    /// A question or a message. Its buttons stand side by side, the one that goes on first; anything else stands between them and
    /// the text.
    /// </summary>
    public static SceneObject Popup(this Style style, string title, string text, params ReadOnlySpan<SceneObject> parts)
    {
        var words = style.Quiet.Label(text, TextAlign.Middle);
        words.Name = "Text";
        var content = Flat.Column(BetweenGroups, words);
        var buttons = Flat.Row(style.Gap);
        buttons.Get<HorizontalLayout>()!.ExpandsWidth = true;
        foreach (var part in parts)
        {
            if (part.Get<Button>() != null) buttons.Add(part.Sized(1, style.ButtonHeight));
            else content.Add(Flat.New("Middle", new VerticalLayout { Alignment = Flat.Top, ControlsWidth = true, ControlsHeight = true }).With(part));
        }

        return Screen(style, Body(style, style.PopupWidth, style.PopupTitle, title, content.With(buttons), BelowButtons));
    }

    static SceneObject Body(Style style, float width, TextRole role, string title, SceneObject content, int below)
    {
        var name = role.Label(title, TextAlign.Middle);
        name.Name = "Title";
        var inset = (int)style.SheetInset;
        var body = Flat.Column(BelowRule, Flat.Column(2, name, style.Rule()), content);
        body.Name = "Sheet";
        body.Get<VerticalLayout>()!.Padding = new(inset, inset, AboveTitle, below);
        body.Add(new ControlSkin(style.Looks.Sheet));
        body.Add(new LayoutElement { PreferredWidth = width, MinWidth = 0 });
        return body;
    }

    /// <summary>Stands before the blurred table. It is written for a wide window, and larger in a tall one.</summary>
    static SceneObject Screen(Style style, SceneObject body)
    {
        var middle = new VerticalLayout { Padding = new((int)style.Gap), Alignment = Flat.Middle, ControlsWidth = true, ControlsHeight = true };
        return Flat.New("Screen").Filling().With(
            Flat.New("Backdrop", new GlassPane(), new Picture(style.Backdrop)).Filling(),
            Flat.New("Middle", new Zoomed(), middle).Filling().With(body));
    }
}
