namespace Engine;

/// <summary>Builds sheets and popups: the screens that do not fill the window.</summary>
public static class SheetParts
{
    const float BetweenGroups = 28;
    const float AboveButtons = 36;

    /// <summary>Lies behind a screen that does not fill the window: the table, blurred and darkened.</summary>
    public static SceneObject Veil(this Style style) => Flat.New("Veil", new GlassPane { Darkness = style.Backdrop.ToVector().W }).Filling();

    /// <summary>As high as its content and in the middle of the screen. What does not fit is scrolled to below the title.</summary>
    public static SceneObject Sheet(this Style style, float width, string title, params ReadOnlySpan<SceneObject> content) =>
        Sheet(style, width, title, style.CloseButton().At(Flat.TopRight, -28, -24, style.IconButtonSize, style.IconButtonSize), content);

    /// <summary>A sheet that another one leads to, with the way back to it.</summary>
    public static SceneObject Page(this Style style, float width, string title, params ReadOnlySpan<SceneObject> content) =>
        Sheet(style, width, title, style.CloseButton("Back", "back").At(Flat.TopLeft, 28, -24, style.IconButtonSize, style.IconButtonSize), content);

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
            else content.Add(InTheMiddle(part));
        }

        var inset = (int)style.PopupInset;
        var around = new Padding(inset, inset, 28, 36);
        var column = Flat.Column(AboveButtons, content, buttons);
        return Screen(style, Body(style, style.PopupWidth, around, style.PopupTitle, title, belowRule: 28, column));
    }

    /// <summary>Puts a picture above the words of a popup.</summary>
    public static SceneObject WithPicture(this SceneObject popup, SceneObject picture)
    {
        var shown = InTheMiddle(picture);
        popup.Find("Text")!.Transform.Parent!.Object.Add(shown);
        shown.Transform.SiblingIndex = 0;
        return popup;
    }

    /// <summary>Lets the player leave a popup that asks for no answer.</summary>
    public static SceneObject WithClosing(this SceneObject popup, Style style)
    {
        var close = style.CloseButton().At(Flat.TopRight, -20, -20, style.SmallestTouch, style.SmallestTouch);
        close.Get<LayoutElement>()!.IgnoreLayout = true;
        popup.Find("Sheet")!.Add(close);
        return popup;
    }

    static SceneObject InTheMiddle(SceneObject part) =>
        Flat.New("Middle", new VerticalLayout { Alignment = Flat.Top, ControlsWidth = true, ControlsHeight = true }).With(part);

    static SceneObject Sheet(Style style, float width, string title, SceneObject wayOut, ReadOnlySpan<SceneObject> content)
    {
        wayOut.Get<LayoutElement>()!.IgnoreLayout = true;
        var column = Flat.Column(BetweenGroups, content);
        column.Get<VerticalLayout>()!.TallSpacing = Flat.TallGap;
        var list = Flat.Scrolling("Content", column);
        list.Add(Controls.New("Ends", style.Looks.ListEnds, behaviour: new ListEnds(list.Get<ScrollView>()!)).Filling());
        var inset = (int)style.SheetInset;
        var body = Body(style, width, new(inset, inset, 22, 18), style.Title, title, belowRule: 16, list);

        // A long title keeps clear of the close button.
        var clear = (int)style.IconButtonSize;
        body.Find("Title")!.Transform.Parent!.Object.Get<VerticalLayout>()!.Padding = new(clear, clear, 0, 0);
        return Screen(style, body.With(wayOut));
    }

    static SceneObject Body(Style style, float width, Padding around, TextRole role, string title, float belowRule, SceneObject content)
    {
        var name = role.Label(title, TextAlign.Middle);
        name.Name = "Title";
        var body = Flat.Column(belowRule, Flat.Column(2, name, style.Rule()), content);
        body.Name = "Sheet";
        body.Get<VerticalLayout>()!.Padding = around;
        body.Add(new ControlSkin(style.Looks.Sheet));
        body.Add(new LayoutElement { PreferredWidth = width, TallWidth = Math.Min(width, style.TallSheetWidth), MinWidth = 0 });
        return body;
    }

    /// <summary>Stands before the blurred table. It is written for a wide window, and larger in a tall one.</summary>
    public static SceneObject Screen(this Style style, SceneObject body)
    {
        var middle = new VerticalLayout { Padding = new((int)style.Gap), Alignment = Flat.Middle, ControlsWidth = true, ControlsHeight = true };
        return Flat.New("Screen").Filling().With(
            style.Veil(),
            Flat.New("Middle", new Zoomed(), middle).Filling().With(body));
    }
}
