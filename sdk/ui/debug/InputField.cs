/*
 * Holds a text row's content and announces changes to its view.
 */
using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>The model of a row with a text field.</summary>
public sealed class InputField : BaseElementModelWithLabelText
{
    string text = "";

    public event Action<string>? OnValueChanged;

    public TextContent ContentType { get; set; }

    public Action<string>? OnEndEditHandler { get; set; }

    public string Text
    {
        get => text;
        set
        {
            // Equal text ends here, so finishing an edit without a change raises no event.
            if (text == value) return;
            text = value;
            OnValueChanged?.Invoke(value);
        }
    }
}
