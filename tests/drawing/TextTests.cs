/*
 * Measures laid-out text with the packaged fonts and the real theme, mostly by comparing the width
 * of one text with that of another. Text and WidthOf lay a text out in the body style on one
 * unbounded line, and LinkAt tells which link lies at a point. xUnit makes a new instance for each
 * case, so each has its own game.
 */
using Blackjack.Look;
using Xunit;

namespace Engine.Tests;

public sealed class TextTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly Style style;

    public TextTests()
    {
        style = game.Game.Style;
        // The roles such as Body and Button are used by the tests, so the style is filled before
        // any of them runs.
        Theme.Fill(style);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_packaged_fonts_can_draw_every_text_of_every_language()
    {
        foreach (var language in game.Game.Translations.Languages)
        {
            var texts = game.Game.Resources.Asset<Dictionary<string, string>>("texts/" + language.Code)!;
            Assert.Empty(style.Fonts.Missing(string.Concat(texts.Values)));
        }
    }

    /// <summary>
    /// Numbers that count up must not jitter, so 1,111 is as wide as 8,080. Within mspace even a
    /// narrow l fills the same cell as a W, with or without a closing tag.
    /// </summary>
    [Theory]
    [InlineData("1,111", "8,080")]
    [InlineData("<mspace=0.6em>Ill</mspace>", "<mspace=0.6em>WWW")]
    public void Figures_and_letters_in_cells_are_equally_wide(string one, string other) =>
        Assert.Equal(WidthOf(one), WidthOf(other), 0.001);

    /// <summary>
    /// Tags may be left open or closed without having been opened. The tolerance of 1.5 allows for
    /// letters that differ a little in width when bold or italic.
    /// </summary>
    [Theory]
    [InlineData("a<b>b", "ab", false)]
    [InlineData("<i>a<#5F5E5C>b", "ab", false)]
    [InlineData("<br>a</color>", "\na", false)]
    [InlineData("5 <a> 3 <", "5 <a> 3 <", true)]    // no tags at all
    [InlineData("<b>a", "<b>a", true)]              // typed by the player
    public void Tags_take_no_room_and_everything_else_does(string text, string same, bool verbatim) =>
        Assert.Equal(WidthOf(same, verbatim: true), WidthOf(text, verbatim), 1.5);

    [Fact]
    public void A_link_is_found_below_its_own_letters_only()
    {
        var text = Text("Read the <link=\"https://rules\">rules</link> first.");
        var start = WidthOf("Read the ");
        var end = WidthOf("Read the rules");
        Assert.Equal(
            [null, "https://rules", "https://rules", null],
            new[] { start - 3, start + 3, end - 3, end + 3 }.Select(x => text.LinkAt(x, 15)));
        // Right across the link but far below the line, so nothing is found.
        Assert.Null(text.LinkAt(start + 3, 500));
    }

    [Fact]
    public void Words_from_right_to_left_keep_their_numbers_in_order()
    {
        var text = Text("<link=1>אבג</link> <link=2>12</link><link=3>34</link> <link=4>דהו</link>");
        var seen = Enumerable.Range(0, (int)text.Size.X).Select(x => text.LinkAt(x, 15)).OfType<string>().Distinct();
        // Read from the left, the last Hebrew word comes first and the first one last, while 12
        // still stands before 34: links 4, 2, 3, 1.
        Assert.Equal("4231", string.Concat(seen));
    }

    [Fact]
    public void A_long_label_shrinks_a_little_then_breaks_and_never_leaves_its_box()
    {
        var format = new TextFormat(style.Button) { Flow = TextFlow.Label };
        var natural = new RichText(style.Fonts, "Unentschieden spielen", format).Layout().Size.X;
        // Shares of the width the label needs on one line. At 0.85 shrinking is enough, at 0.6 and
        // 0.3 it breaks into two lines.
        foreach (var part in new[] { 1.1f, 0.85f, 0.6f, 0.3f })
        {
            var laid = new RichText(style.Fonts, "Unentschieden spielen", format).Layout(natural * part, 100);
            Assert.True(laid.Size.X <= natural * part * 1.001f);
            Assert.Equal(part < 0.8f ? 2 : 1, laid.Lines);
        }
    }

    [Theory]
    [InlineData(TextFlow.Prose, "An ace counts 1 <link=2>or</link> 11.")]       // the last word does not stand alone
    [InlineData(TextFlow.Paragraph, "ストアで<link=2>購</link>入できません。")]    // and no word is torn apart
    public void A_second_line_begins_where_it_reads_well(TextFlow flow, string words)
    {
        var text = new RichText(style.Fonts, words, new(style.Body) { Flow = flow });
        // One unit less than the whole line needs, which forces a break but leaves its place to
        // the flow.
        var laid = text.Layout(text.Layout().Size.X - 1);
        // Three quarters of the height is the middle of the second line, so the link found there
        // tells which word or sign begins it.
        Assert.Equal((2, "2"), (laid.Lines, laid.LinkAt(3, laid.Size.Y * 0.75f)));
    }

    [Fact]
    public void Without_fonts_the_game_says_so_once_and_goes_on()
    {
        var folder = Directory.CreateTempSubdirectory("fonts-");
        File.WriteAllText(Path.Combine(folder.FullName, "Broken.ttf"), "no font");
        var said = new List<string>();
        var fonts = new FontLibrary(folder.FullName, said.Add);
        var letters = new TextRole(new(fonts.Face("Broken")), 20, Color.White);
        Assert.True(new RichText(fonts, "Ace", new(letters)).Layout().Size.X > 0);
        // The broken font is reported once by name, and the text still has a width, so a layout
        // without fonts does not collapse.
        Assert.Contains("Broken", Assert.Single(said), StringComparison.Ordinal);
        folder.Delete(recursive: true);
    }

    float WidthOf(string text, bool verbatim = false) => Text(text, verbatim).Size.X;

    TextLayout Text(string text, bool verbatim = false) => new RichText(style.Fonts, text, new(style.Body) { Verbatim = verbatim }).Layout();
}
