/*
 * Checks the texts of the languages against each other, and how a language is chosen, kept and
 * reported on. TextsOf loads the table of one language and GapsIn reduces a text to its
 * placeholders, which together let whole languages be compared. xUnit makes a new instance for
 * each test, so a language chosen in one does not reach the next.
 */
using System.Text.RegularExpressions;
using Xunit;

namespace Engine.Tests;

public sealed partial class TranslationTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();

    Translations Texts => game.Game.Translations;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_language_has_every_text_with_the_same_gaps_to_fill()
    {
        var first = TextsOf(Texts.Languages[0]);
        // Terms are gathered from all languages, so one that is missing from the first language is
        // noticed too.
        string[] terms = [.. Texts.Languages.SelectMany(language => TextsOf(language).Keys).Distinct()];
        foreach (var language in Texts.Languages)
        {
            var texts = TextsOf(language);
            Assert.Empty(terms.Except(texts.Keys).Select(term => $"{language.Name} lacks {term}"));
            // The first language passes through the loop first, so a term it lacks fails above
            // before first[term] could throw. Language and term are in the tuples only to be named
            // when the test fails.
            foreach (var (term, text) in texts) Assert.Equal((language.Code, term, GapsIn(first[term])), (language.Code, term, GapsIn(text)));
        }
    }

    [Fact]
    public void Buttons_that_are_seen_together_say_different_things()
    {
        string[] together = ["Hit", "Stand", "Double", "Split", "StopAuto"];
        foreach (var language in Texts.Languages) Assert.Distinct(together.Select(button => Texts.Get($"Text/Table_{button}", language)));
    }

    /// <summary>
    /// French sets a space before these marks. An ordinary one lets the line break there, so the
    /// texts must use another kind of space.
    /// </summary>
    [Fact]
    public void No_French_line_can_begin_with_a_mark() =>
        Assert.DoesNotContain(
            TextsOf(Texts.ByCode("fr")!).Values,
            static text => "?!:;".Any(mark => text.Contains($" {mark}", StringComparison.Ordinal)));

    [Fact]
    public void The_chosen_language_is_told_to_all_and_kept()
    {
        var label = new Label(game.Game.Style.Body);
        game.Game.Scenes.First.Add(Flat.New("Yes", label, new Translated("Text/Common_Yes")));
        Assert.Equal("Yes", label.Text);

        Texts.Choose("German");
        Assert.Equal("Ja", label.Text);
        // A second Translations on the same game has to find the choice where the first one stored
        // it.
        Assert.Equal("German", new Translations(game.Game).Current.Name);
    }

    [Fact]
    public void A_new_player_gets_the_language_of_the_device()
    {
        game.Game.Device.Language = "de";
        Assert.Equal("German", Texts.Current.Name);
    }

    [Fact]
    public void A_text_that_is_missing_is_reported_once()
    {
        // A missing text comes back as its own key, and the second request adds no further line.
        Assert.Equal("Text/Nobody", Texts.Get("Text/Nobody"));
        Texts.Get("Text/Nobody");
        Assert.Single(game.Lines, line => line.Text.Contains("Text/Nobody", StringComparison.Ordinal));
    }

    Dictionary<string, string> TextsOf(Language language) =>
        game.Game.Resources.Asset<Dictionary<string, string>>("texts/" + language.Code)!;

    /// <summary>
    /// Order and repetition do not count: "{b} of {a}, {b}" gives "{a}{b}".
    /// </summary>
    static string GapsIn(string text) => string.Concat(Gap().Matches(text).Select(match => match.Value).Distinct().Order());

    [GeneratedRegex(@"\{\w+\}")]
    private static partial Regex Gap();
}
