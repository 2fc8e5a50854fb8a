namespace Engine;

/// <summary>The building blocks of every control. A text that is a term, such as "Text/Common_Yes", is shown in the player's language.</summary>
public static class Controls
{
    const string StartOfTerms = "Text/";

    /// <summary>Something with this look. Without a <paramref name="behaviour"/> that answers to the player, touches go through it.</summary>
    public static SceneObject New(string name, ControlLook look, ControlFace face = default, Component? behaviour = null)
    {
        var made = Flat.New(name, new ControlSkin(look, face) { Touchable = behaviour is IPointerDown or IPointerClick });
        if (behaviour != null) made.Add(behaviour);
        return made.Translating(face.Text);
    }

    /// <summary>Words without a control around them.</summary>
    public static SceneObject Label(this TextRole role, string text, TextAlign align = TextAlign.Left, TextFlow flow = TextFlow.Paragraph) =>
        Flat.New("Label", new Label(new TextFormat(role) { Align = align, Flow = flow, Place = TextPlace.Middle }, text)).Translating(text);

    /// <summary>Turns this control and all below it into panes of glass, since they stand on the table.</summary>
    public static SceneObject OnTable(this SceneObject top)
    {
        foreach (var skin in top.GetBelow<ControlSkin>()) skin.Face = skin.Face with { OnTable = true };
        return top;
    }

    static SceneObject Translating(this SceneObject shown, string? text)
    {
        if (text != null && text.StartsWith(StartOfTerms, StringComparison.Ordinal)) shown.Add(new Translated(text));
        return shown;
    }
}
