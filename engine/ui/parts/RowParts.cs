namespace Engine;

/// <summary>Builds groups of rows, as in the settings.</summary>
public static class RowParts
{
    internal const float FromEdge = 24;

    /// <summary>Rows on a common background.</summary>
    public static SceneObject Rows(this Style style, params ReadOnlySpan<SceneObject> rows)
    {
        for (var i = 0; i < rows.Length; i++)
        {
            var skin = rows[i].Get<ControlSkin>()!;
            skin.Face = skin.Face with { First = i == 0, Last = i == rows.Length - 1 };
        }

        var group = Flat.Column(0, rows);
        group.Name = "Rows";
        group.Add(new ControlSkin(style.Looks.Well));
        return group;
    }

    /// <summary>The same below their common name.</summary>
    public static SceneObject NamedRows(this Style style, string name, params ReadOnlySpan<SceneObject> rows)
    {
        var heading = style.Quiet.Label(name);
        heading.Filling(FromEdge);
        return Flat.Column(style.Gap / 4, Flat.New("Heading").Sized(0, 36).With(heading), style.Rows(rows));
    }

    /// <summary>A row that opens something; its value stands at the end.</summary>
    public static SceneObject LinkRow(this Style style, string name, string icon, string text, string? value = null, Button? button = null) =>
        style.Pressable(name, style.Looks.Row, new() { Icon = icon, Text = text, Detail = value, Mark = "next" }, button)
            .Sized(0, style.RowHeight).TallHeight(style.TallRowHeight);

    /// <summary>Switches something on or off, wherever the row is pressed.</summary>
    public static SceneObject SwitchRow(this Style style, string name, string icon, string text, bool on = false)
    {
        var toggle = style.Kit.NewToggle();
        toggle.SetIsOnWithoutNotify(on);
        var knob = Controls.New("Switch", style.Looks.Switch).At(Flat.Right, -FromEdge, 0, style.SwitchWidth, style.SwitchHeight);
        var row = Controls.New(name, style.Looks.Row, new() { Icon = icon, Text = text, Value = style.SwitchWidth + style.Gap }, toggle);
        (toggle.Skin, toggle.Ground) = (knob.Get<ControlSkin>(), row.Get<ControlSkin>());
        return style.Kit.Animate(row).Sized(0, style.RowHeight).TallHeight(style.TallRowHeight).With(knob);
    }

    /// <summary>Puts a small button after the text of a row, such as one that explains it.</summary>
    public static SceneObject WithButton(this SceneObject row, SceneObject button)
    {
        var words = row.Get<ControlSkin>()!;
        words.Face = words.Face with { Value = words.Face.Value + button.Place().SizeDelta.X };
        button.Add(new BehindWords());
        return row.With(button);
    }
}
