/*
 * Drives text fields through the game's input as a player would, with clicks, keys and clipboard
 * commands, and checks the text and the Ended event. The constructor puts one field at the origin,
 * 400 by 100, so a click at 50, 50 starts an edit in it. Type and Command run a frame after each
 * key, so that the keys take effect one by one.
 */
using Xunit;

namespace Engine.Tests;

public sealed class TypingTests : IDisposable
{
    readonly Display display = new();
    readonly TextInput field;
    /// <summary>
    /// Collects the text that each Ended event carries, so a test sees both how often an edit ended
    /// and with what.
    /// </summary>
    readonly List<string> ended = [];

    public TypingTests()
    {
        field = display.Show(new TextInput(), 0, 0, 400, 100);
        field.Ended += ended.Add;
    }

    public void Dispose() => display.Dispose();

    [Theory]
    [InlineData(TextContent.Standard, "", "Ace <b>10", "Ace <b>10")]
    [InlineData(TextContent.Standard, "Q👑K", "Left Backspace", "QK")]    // a letter of two characters goes as a whole
    [InlineData(TextContent.Standard, "ab", "Home x Right y End z", "xaybz")]
    [InlineData(TextContent.IntegerNumber, "", "1x2-3", "123")]
    [InlineData(TextContent.IntegerNumber, "7", "Home - Home 3", "-7")]
    public void Keys_change_the_text_at_the_caret(TextContent content, string before, string keys, string after)
    {
        (field.Content, field.Text) = (content, before);
        display.Click(50, 50);
        // Keys are split at spaces, except for a standard field that starts empty: there the space
        // in "Ace <b>10" is part of the text. With "ab", the keys give "xab", then "xayb" after
        // Right has passed the a, then "xaybz".
        foreach (var key in content == TextContent.Standard && before == "" ? [keys] : keys.Split(' ')) Type(key);
        Type("Enter");
        // Enter has ended the edit, so this letter must change neither the text nor the number of
        // endings.
        Type("x");
        Assert.Equal((after, after), (field.Text, Assert.Single(ended)));
    }

    [Fact]
    public void Text_goes_to_the_clipboard_and_comes_back()
    {
        field.Text = "Ace";
        display.Click(50, 50);
        Command("A", "X");
        Assert.Equal(("", "Ace"), (field.Text, display.Game.Device.Clipboard.Text));

        display.Game.Device.Clipboard.Text = "Ten\n";
        // The second paste makes the text longer, then the third replaces all of it, which leaves
        // one "Ten" without its line break.
        Command("V", "V", "A", "V");
        Assert.Equal("Ten", field.Text);

        // In a field of one line, "\r\n" and the tab each become one space, and the break at the
        // end is dropped.
        display.Game.Device.Clipboard.Text = "Ace\r\nKing\tTen\n";
        Command("A", "V");
        Assert.Equal("Ace King Ten", field.Text);
    }

    [Fact]
    public void A_text_of_many_lines_keeps_them_on_the_clipboard()
    {
        var area = display.Show(new TextInput { ManyLines = true }, 0, 500, 400, 100);
        display.Click(50, 550);
        foreach (var key in new[] { "Ace", "Enter", "Enter", "Ten" }) Type(key);
        Command("A", "X", "V");
        Assert.Equal("Ace\n\nTen", area.Text);

        // The caret stands at the end after the last paste. Here "\r\n" is kept as a single "\n",
        // while the tab still becomes a space.
        display.Game.Device.Clipboard.Text = "\r\nKing\tTen";
        Command("V");
        Assert.Equal("Ace\n\nTen\nKing Ten", area.Text);
    }

    [Fact]
    public void A_click_elsewhere_ends_the_edit()
    {
        display.Click(50, 50);
        Type("8");
        display.Click(900, 900);
        Type("9");
        Assert.Equal(["8"], ended);
        Assert.Equal("8", field.Text);
    }

    void Type(string key)
    {
        if (key is "Left" or "Right" or "Home" or "End" or "Enter" or "Backspace") display.Game.Input.PressKey(key);
        else display.Game.Input.Type(key);
        display.Headless.Frame();
    }

    void Command(params string[] keys)
    {
        foreach (var key in keys)
        {
            display.Game.Input.PressKey($"Command+{key}");
            display.Headless.Frame();
        }
    }
}
