using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Engine;

/// <summary>What may be typed.</summary>
public enum TextContent
{
    Standard,
    IntegerNumber,
}

/// <summary>A text that the player types. It is being edited from the press on it until a press elsewhere, or Enter if it has one line.</summary>
public class TextInput : Selectable
{
    string text = "";
    string placeholder = "";
    string? complaint;
    int caret;
    bool marked;
    bool editing;

    /// <summary>Raised for every change, whether the player or the game made it.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised when the player has finished editing, whether the text has changed or not.</summary>
    public event Action<string>? Ended;

    public TextContent Content { get; set; }

    /// <summary>Enter begins a new line.</summary>
    public bool ManyLines { get; init; }

    [AllowNull]
    public string Text
    {
        get => text;
        set => Set(value ?? "");
    }

    /// <summary>Stands in the field while it is empty.</summary>
    public string Placeholder
    {
        get => placeholder;
        set
        {
            placeholder = value;
            Show();
        }
    }

    /// <summary>An error message, shown below the field until it is cleared.</summary>
    public string? Complaint
    {
        get => complaint;
        set
        {
            complaint = value;
            Show();
        }
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Show();
    }

    protected override void OnDisabled()
    {
        End();
        base.OnDisabled();
    }

    protected override void OnSelected(bool selected)
    {
        if (!selected) End();
        else if (Usable) Begin();
    }

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        if (!editing || state == SelectionState.Disabled) base.DoStateTransition(state, instant);
        else if (Skin.Exists()) Skin.ShowState(ControlState.Typing, instant);
    }

    protected override void OnUpdate()
    {
        var input = Game.Input;
        if (!editing || (input.KeyHolder is { } window && !Object.IsWithin(window.Object))) return;
        ObeyCommands();
        if (input.Typed != "") Insert(input.Typed);

        if (Pressed("Backspace")) Remove(Before(caret), caret);
        if (Pressed("Delete")) Remove(caret, After(caret));
        if (Pressed("Left")) MoveTo(Before(caret));
        if (Pressed("Right")) MoveTo(After(caret));
        if (Pressed("Home")) MoveTo(0);
        if (Pressed("End")) MoveTo(text.Length);
        if (!Pressed("Enter") && !Pressed("KpEnter")) return;
        if (ManyLines) Insert("\n");
        else Game.Canvases.Select(null);
    }

    // A window that holds the keys holds them for its own fields too.
    static bool Pressed(string key) => Game.Input.WasPressed(key, by: Game.Input.KeyHolder);

    void Begin()
    {
        editing = true;
        caret = text.Length;
        DoStateTransition(State, instant: false);
        Show();
    }

    void End()
    {
        if (!editing) return;
        (editing, marked) = (false, false);
        DoStateTransition(State, instant: false);
        Show();
        Ended?.Invoke(text);
    }

    void ObeyCommands()
    {
        if (Pressed("Command+A")) MarkAll();
        if (Pressed("Command+C") || Pressed("Command+X")) Game.Device.Clipboard.Text = text;
        if (Pressed("Command+X")) Remove(0, text.Length);
        if (Pressed("Command+V")) Insert(ManyLines ? Game.Device.Clipboard.Text.Replace('\t', ' ') : InOneLine(Game.Device.Clipboard.Text));
    }

    static string InOneLine(string pasted) => string.Join(' ', pasted.Split(['\r', '\n', '\t'], StringSplitOptions.RemoveEmptyEntries));

    void MarkAll()
    {
        marked = text != "";
        Show();
    }

    void Insert(string typed)
    {
        if (marked) Remove(0, text.Length);
        var allowed = string.Concat(typed.Where((letter, index) => IsAllowed(letter, caret + index)));
        var changed = text.Insert(caret, allowed);
        caret += allowed.Length;
        Set(changed);
    }

    bool IsAllowed(char letter, int place) => Content switch
    {
        TextContent.IntegerNumber when caret == 0 && text.StartsWith('-') => false,
        TextContent.IntegerNumber => char.IsAsciiDigit(letter) || (letter == '-' && place == 0),
        _ => !char.IsControl(letter) || (ManyLines && letter == '\n'),
    };

    void Remove(int start, int end)
    {
        if (marked) (start, end) = (0, text.Length);
        marked = false;
        caret = start;
        Set(text.Remove(start, end - start));
    }

    void MoveTo(int place)
    {
        caret = place;
        marked = false;
        Show();
    }

    // A letter may take several characters: its accents, or the second half of a surrogate pair.
    int After(int place) => place >= text.Length ? place : place + StringInfo.GetNextTextElementLength(text, place);

    int Before(int place)
    {
        var before = 0;
        for (var next = 0; next < place; next = After(next)) before = next;
        return before;
    }

    void Set(string value)
    {
        caret = Math.Min(caret, value.Length);
        var changed = text != value;
        text = value;
        Show();
        if (changed) Changed?.Invoke(text);
    }

    void Show()
    {
        if (!Skin.Exists()) return;
        Skin.Face = Skin.Face with
        {
            Text = text,
            Detail = complaint ?? placeholder,
            On = complaint != null,
            BehindCaret = text.Length - caret,
            Marked = marked,
        };
    }
}
