/*
 * Makes the models that developer screens put in their row lists; a model holds the caption, the
 * value and the handler, and the row's view shows it. Value takes a format string, while Text
 * doubles its braces so that any text comes out as written: "{a}" is stored as "{{a}}".
 */
using KestRune.UI.DebugElements;

namespace Blackjack;

/// <summary>Short ways to say what a row of a developer screen shows and does.</summary>
static class DebugRow
{
    public static Button Button(string caption, Action click) => new() { LabelText = caption, OnClick = click };

    public static Button Spacer() => new() { Interactable = false };

    /// <summary>
    /// Without a change handler the row only keeps its state, for the caller to read from IsOn.
    /// </summary>
    public static Toggle Toggle(string caption, bool on, Action<bool>? change = null) =>
        new() { LabelText = caption, IsOn = on, OnValueChangedHandler = change };

    /// <summary>
    /// The handler gets the raw text, which can be empty or out of range, so it has to parse and
    /// check it.
    /// </summary>
    public static InputField Number(string caption, string text, Action<string> entered) =>
        new() { LabelText = caption, Text = text, ContentType = Engine.TextContent.IntegerNumber, OnEndEditHandler = entered };

    public static Dropdown Dropdown(string caption, IEnumerable<string> options, int chosen, Action<int, string> choose) =>
        new() { LabelText = caption, Options = [.. options], CurrentIndex = chosen, OnValueChanged = choose };

    /// <summary>A click copies the value.</summary>
    public static Label Value(string format, string value, Action? copied = null) =>
        new() { LabelTextFormat = format, TextToCopy = value, OnCopied = copied };

    /// <summary>A row that is only read.</summary>
    public static Label Text(string text) =>
        new() { LabelTextFormat = text.Replace("{", "{{", StringComparison.Ordinal).Replace("}", "}}", StringComparison.Ordinal) };
}
