/*
 * Builds the cell that DebugRowList uses for its rows, along with the columns that hold them and
 * number fields that stand alone. Row puts the five kinds of control on top of each other and
 * gives their views to one ElementView, so a single template serves every model. Captioned lays
 * out caption and control side by side, for the list's fields and dropdowns and for the single
 * fields alike.
 */
using Engine;
using Elements = KestRune.UI.DebugElements;

namespace Blackjack;

/// <summary>One row of a developer screen, with a control of every kind in it; its model decides which one is seen.</summary>
static class DebugRowTemplate
{
    const float Height = 72;
    const float Inset = 24;
    const float ControlInset = 6;
    const float TextSize = 23;

    /// <summary>Where the caption ends and its control begins, as a part of the row's width.</summary>
    const float CaptionShare = 0.52f;

    /// <summary>
    /// The content's transform becomes the parent of the cells, and one new row, with its sounds,
    /// serves as their template.
    /// </summary>
    public static DebugRowList List(Style style, SceneObject content) => new(content.Transform, Row(style).WithSounds());

    /// <summary>Keeps clear of the edges of a sheet's list, which would cut the hairlines off.</summary>
    public static SceneObject Column(float gap, params ReadOnlySpan<SceneObject> content)
    {
        var column = Flat.Column(gap, content);
        column.Get<VerticalLayout>()!.Padding = new(2, 2, 2, 14);
        return column;
    }

    /// <summary>Rows in two columns where there is room for them.</summary>
    public static SceneObject Folded(Style style, string name) => Flat.New(name, new FoldedList { Spacing = style.Gap * 0.75f });

    /// <summary>A row with a number field that belongs to no list.</summary>
    public static SceneObject Field(Style style, string name, string caption, Action<string> entered)
    {
        // DebugRowList renames the controls in its rows by caption, but this field is in no such
        // list and keeps the name given here.
        var field = style.TextField(name, content: TextContent.IntegerNumber);
        // With no model to carry the handler, it is attached to the input itself.
        field.Get<TextInput>()!.Ended += entered;
        return Captioned(style, caption, field).Sized(0, Height);
    }

    /// <summary>
    /// Each helper below adds its control to the row and returns the view for it, so a new kind of
    /// element needs a helper here and a place in ElementView.
    /// </summary>
    static SceneObject Row(Style style)
    {
        var row = Flat.New("Row").Sized(0, Height);
        row.Add(new Elements.ElementView
        {
            layoutElement = row.Get<LayoutElement>()!,
            labelView = Value(style, row),
            buttonView = Button(style, row),
            toggleView = Switch(style, row),
            inputFieldView = Input(style, row),
            dropdownView = Choice(style, row),
        });
        return row;
    }

    /// <summary>
    /// The whole row is pressable, since a click on it can copy the value. The words start empty
    /// and are filled from the model.
    /// </summary>
    static Elements.LabelElementView Value(Style style, SceneObject row)
    {
        var words = Words(style.Level, "").Filling(left: Inset, right: Inset);
        var view = row.Add(style.Pressable("Value", style.Looks.Well).Filling().With(words));
        return view.Add(new Elements.LabelElementView { button = view.Get<Button>()!, label = words.Get<Label>()! });
    }

    /// <summary>
    /// The caption is drawn by the button's own skin, so the view's label is that skin and not a
    /// separate Label.
    /// </summary>
    static Elements.ButtonElementView Button(Style style, SceneObject row)
    {
        var view = row.Add(Lettered(style.QuietButton("Button", "")).Filling());
        return view.Add(new Elements.ButtonElementView { button = view.Get<Button>()!, label = view.Get<ControlSkin>()! });
    }

    /// <summary>
    /// The control carries both toggle and caption, while the view sits on the well around it.
    /// </summary>
    static Elements.ToggleElementView Switch(Style style, SceneObject row)
    {
        var control = Lettered(style.SwitchRow("Toggle", "", "")).Filling();
        var skin = control.Get<ControlSkin>()!;
        // Marked as both first and last because each switch stands alone in its well and not in a
        // group of rows.
        skin.Face = skin.Face with { Icon = null, First = true, Last = true };
        var view = row.Add(Controls.New("Switch", style.Looks.Well).Filling().With(control));
        return view.Add(new Elements.ToggleElementView { toggle = control.Get<Toggle>()!, label = skin });
    }

    static Elements.InputFieldElementView Input(Style style, SceneObject row)
    {
        var field = style.TextField("Field");
        var view = row.Add(Captioned(style, "", field).Filling());
        return view.Add(new Elements.InputFieldElementView { inputField = field.Get<TextInput>()!, label = CaptionOf(view) });
    }

    static Elements.DropdownElementView Choice(Style style, SceneObject row)
    {
        // Starts without options, which come with the model.
        var dropDown = style.DropDown("DropDown", []);
        var view = row.Add(Captioned(style, "", dropDown).Filling());
        return view.Add(new Elements.DropdownElementView { dropdown = dropDown.Get<DropDown>()!, label = CaptionOf(view) });
    }

    /// <summary>
    /// Splits the width at CaptionShare: in a row 1000 wide the caption's part ends at 520 and the
    /// control's begins there. The control must carry a ControlSkin, or Lettered fails.
    /// </summary>
    static SceneObject Captioned(Style style, string caption, SceneObject control)
    {
        var words = Words(style.Body with { Size = TextSize }, caption).Filling(left: Inset, right: ControlInset);
        words.Place().AnchorMax = new(CaptionShare, 1);
        Lettered(control).Filling(ControlInset, ControlInset, ControlInset, ControlInset).Place().AnchorMin = new(CaptionShare, 0);
        return Controls.New("Captioned", style.Looks.Well).With(words, control);
    }

    /// <summary>
    /// Finds the label by the name that Words gives it, so the two have to change together.
    /// </summary>
    static Label CaptionOf(SceneObject captioned) => captioned.Find("Words")!.Get<Label>()!;

    static SceneObject Words(TextRole role, string text) => Flat.New(
        "Words", new Label(new TextFormat(role) { Verbatim = true, Place = TextPlace.Middle, Leading = 1.25f, SmallestSize = 12 }, text));

    /// <summary>
    /// Copies the face with only the text size changed, and returns the same control so that calls
    /// can be chained.
    /// </summary>
    static SceneObject Lettered(SceneObject control)
    {
        var skin = control.Get<ControlSkin>()!;
        skin.Face = skin.Face with { TextSize = TextSize };
        return control;
    }
}
