/*
 * Lays out a board of controls filled with fixed sample texts and values. Build arranges the
 * sections in two columns on a wide screen and in one on a tall screen, inside a scrolling sheet.
 * Where a control is shown in several states, States calls a factory once per state and As turns
 * the copies into still pictures, while Even spaces them under the headings from Names. Controls
 * that do not pass through As keep their own behaviour and can be tried out.
 */
using Blackjack;
using Engine;
using KestRune.UI;

namespace Tests.Gallery;

/// <summary>All controls side by side: as they are, and as they look below the pointer, pressed and out of use.</summary>
static class ControlsBoard
{
    /// <summary>
    /// The normal state is missing because States puts an untouched control in front of these. The
    /// order has to match the headings in Buttons.
    /// </summary>
    static readonly ControlState[] Others = [ControlState.Hovered, ControlState.Pressed, ControlState.Disabled];

    public static SceneObject Build(Style style, bool wide)
    {
        SceneObject left = Flat.Column(50, Buttons(style), Switches(style), Tags(style), Counters(style), Progress(style), Icons(style));
        SceneObject right = Flat.Column(50, Rows(style), Toasts(style), Fields(style), DropDowns(style));
        SceneObject columns = wide ? Flat.Row(58, left.Sized(900, 0), right.Sized(900, 0)) : Flat.Column(50, left, right);
        // Flat.Row and Flat.Column leave different layout parts on the object, so the part that is
        // found tells which of the two was built.
        if (columns.Get<HorizontalLayout>() is { } row) (row.Padding, row.Alignment) = (new(48), Flat.TopLeft);
        else columns.Get<VerticalLayout>()!.Padding = new(48);
        return Controls.New("Board", style.Looks.Sheet).Filling(24, 24, 24, 24).With(Flat.Scrolling("Scroll", columns).Filling());
    }

    static SceneObject Buttons(Style style) => Section(style, "Buttons", 18,
        Names(style, ["Normal", "Hovered", "Pressed", "Disabled"]),
        States(() => style.PrimaryButton("Deal", "Deal").Sized(160, 76)),
        States(() => style.QuietButton("Clear", "Clear").Sized(160, 76)),
        States(() => style.QuietButton("Free", "Free", "video").Sized(160, 64)),
        States(() => style.IconButton("Settings", "gear")),
        States(() => style.CloseButton()));

    /// <summary>
    /// As takes the Toggle and the slider's own behaviour away, so a picture must be given the face
    /// that they would have set: On and Value for a switch that is on, and 0.6 with the text "60"
    /// for a slider at 60 of 100. A switch that is off needs no change.
    /// </summary>
    static SceneObject Switches(Style style) => Section(style, "Switches and sliders", 18,
        States(() => Switch(style, on: true), face => face with { On = true, Value = 1 }),
        States(() => Switch(style, on: false)),
        States(
            () => style.Slider("Slider", 60, new() { Max = 100, WholeNumbers = true }).Sized(132, 60),
            face => face with { Value = 0.6f, Text = "60" }));

    static SceneObject Switch(Style style, bool on) =>
        Controls.New("Switch", style.Looks.Switch, behaviour: new Toggle { IsOn = on }).Sized(style.SwitchWidth, style.SwitchHeight);

    static SceneObject Tags(Style style) => Section(style, "Tags", 18, Flat.Row(
        18,
        style.Tag("You are here", "pin"),
        style.PopularTag("Most popular", "star"),
        style.Tag("Best value", "star"),
        style.OfferTag("50% more"),
        style.OfferTag("Special offer")));

    static SceneObject Counters(Style style)
    {
        // Nothing on this page counts chips or time, so the amounts and the clock are plain texts
        // put in by hand.
        var balance = TopBarTemplate.Balance(style).Sized(300, 68);
        balance.Find("Credits")!.Get<Label>()!.Text = "128,450";
        var time = style.Countdown("Countdown");
        time.Get<ControlSkin>()!.Text = "04:32";
        return Section(style, "Counters", 18, Flat.Row(
            30,
            balance,
            style.Amount("Amount", "5,000"),
            time,
            style.IconButton("DailyChallenge", "daily").WithDot(style)));
    }

    static SceneObject Progress(Style style)
    {
        var level = TopBarTemplate.Level(style).Sized(420, 68);
        // A new face replaces the old one as a whole, so whatever is not named here falls back to
        // its default. The bar has a skin of its own, which is why it is found and set separately.
        level.Get<ControlSkin>()!.Face = new() { Text = "12", Detail = "13" };
        level.Find("LevelProgress")!.Get<ControlSkin>()!.Face = new() { Value = 0.62f };
        return Section(style, "Progress", 18, Flat.Row(40, level, Bar(false), Bar(true), style.WaitingRing()));

        // Both bars have the same value and differ in On alone, so that the look of a completed
        // one can be compared.
        SceneObject Bar(bool complete)
        {
            var bar = style.Progress("Bar").Sized(150, style.ProgressHeight);
            bar.Get<ControlSkin>()!.Face = new() { Value = 0.6f, On = complete };
            return bar;
        }
    }

    static SceneObject Icons(Style style)
    {
        // The list is kept by hand: an icon that is not named here is missing from this section.
        string[] names =
        [
            "auto", "back", "chip", "clock", "close", "count", "daily", "down", "gear", "globe", "help", "hint", "hit", "info", "lobby", "lock",
            "music", "next", "noads", "offline", "page", "pause", "pin", "plus", "privacy", "quest", "replay", "reset", "room", "save", "search",
            "shake", "shield", "soft", "sound", "stand", "star", "tick", "video", "warn",
        ];
        return Section(style, "Icons", 18, Flat.New("Icons", new GridLayout { CellSize = new(34), Spacing = new(14) })
            .With([.. names.Select(name => style.Icon(name))]));
    }

    static SceneObject Rows(Style style)
    {
        var rule = style.SwitchRow("SoftSeventeen", "soft", "Dealer hits soft 17");
        // The row is put out of use through its own Toggle instead of As, while the info button
        // added to it below stays a separate control.
        rule.Get<Toggle>()!.Interactable = false;
        var choices = Flat.Row(18, Choice("English", chosen: true), Choice("Deutsch", chosen: false));
        return Section(style, "List rows", 20, style.Rows(
            style.SwitchRow("Sound", "sound", "Sound effects", on: true),
            rule.WithButton(style.InfoButton("Explain")),
            style.LinkRow("Language", "globe", "Language", "English"),
            As(style.LinkRow("Help", "help", "Help center", "Hovered"), ControlState.Hovered),
            As(style.LinkRow("Terms", "page", "Terms and conditions", "Pressed"), ControlState.Pressed)), choices);

        // Two choices of 441 and the gap of 18 fill the column width of 900.
        SceneObject Choice(string text, bool chosen) => Controls.New(text, style.Looks.Choice, new() { Text = text, On = chosen }).Sized(441, 76);
    }

    /// <summary>
    /// The toast and the tip get finished texts; the tip has no countdown behind it, so its time
    /// stands still.
    /// </summary>
    static SceneObject Toasts(Style style) => Section(style, "Toasts", 18,
        style.Toast("Won", "tick", "Win 5 hands", "500"),
        Controls.New("Tip", style.Looks.Tooltip, new() { Text = "04:32:10", Detail = "New quests in", Value = 0.5f }).Sized(0, 92));

    static SceneObject Fields(Style style)
    {
        var wrong = style.TextField("Wrong");
        // The complaint is set directly, with no check run on the text: 64 stands for an entry
        // outside the range from 1 to 8.
        var input = wrong.Get<TextInput>()!;
        (input.Text, input.Complaint) = ("64", "Please enter a number from 1 to 8.");
        var used = style.TextField("Used");
        (used.Get<TextInput>()!.Text, used.Get<TextInput>()!.Interactable) = ("6", false);
        // The typing field gets its text through the change of its face, because As leaves it
        // without the input part that would otherwise hold the text.
        return Section(style, "Text fields", 40, Pair(style.TextField("Decks", "Number of decks"), used),
            Pair(wrong, As(style.TextField("Typing"), ControlState.Typing, face => face with { Text = "25,000" })));
    }

    static SceneObject DropDowns(Style style)
    {
        string[] rooms = ["Garden Room", "Library", "Terrace", "Music Room"];
        var dead = style.DropDown("Dead", rooms);
        dead.Get<DropDown>()!.Interactable = false;
        return Section(style, "Drop-downs", 18, Pair(style.DropDown("Rooms", rooms, chosen: 2), dead));
    }

    /// <summary>
    /// Twice 438 and the gap of 24 make 900, the width of a column.
    /// </summary>
    static SceneObject Pair(SceneObject one, SceneObject other) => Flat.Row(24, one.Sized(438, 72), other.Sized(438, 72));

    static SceneObject Section(Style style, string title, float gap, params ReadOnlySpan<SceneObject> content) =>
        Flat.Column(gap, [style.Heading.Label(title), .. content]);

    /// <summary>
    /// Uses Even like the controls do, so that every name stands in the middle above its state.
    /// </summary>
    static SceneObject Names(Style style, string[] names) =>
        Even([.. names.Select(name => style.Small.Label(name, TextAlign.Middle).Sized(200, 30))]);

    /// <summary>
    /// The factory runs once per state because a scene object has one place in the scene and As
    /// strips the one it gets. The first control is left whole and does not pass through the
    /// change, so the factory itself must give it the look that the change gives to the others.
    /// </summary>
    static SceneObject States(Func<SceneObject> make, Func<ControlFace, ControlFace>? change = null) =>
        Even([make(), .. Others.Select(state => As(make(), state, change))]);

    static SceneObject Even(SceneObject[] columns)
    {
        var row = Flat.Row(0);
        foreach (var column in columns)
        {
            // The cell takes over the height of its control but has a fixed width, so four states
            // fill 4 x 225 = 900 and stand in line from row to row, whatever the width of the
            // controls. Anchors and pivot in the middle centre the control in its cell.
            var height = column.Place().SizeDelta.Y;
            column.Place().AnchorMin = column.Place().AnchorMax = column.Place().Pivot = Flat.Middle;
            row.Add(Flat.New("Cell").Sized(225, height).With(column));
        }

        return row;
    }

    /// <summary>A picture of a control in one state, which answers to nothing.</summary>
    static SceneObject As(SceneObject control, ControlState state, Func<ControlFace, ControlFace>? change = null)
    {
        // With these two gone, neither input nor an animation changes the face that is set below.
        // A control must have a Selectable and a ControlSkin to be pictured; the animation may be
        // missing.
        control.Get<Selectable>()!.Destroy();
        control.Get<BaseControlAnimation>()?.Destroy();
        var skin = control.Get<ControlSkin>()!;
        // The state is set after the change, so a change cannot undo it. Without a change the face
        // keeps all its other values.
        skin.Face = (change?.Invoke(skin.Face) ?? skin.Face) with { State = state };
        return control;
    }
}
