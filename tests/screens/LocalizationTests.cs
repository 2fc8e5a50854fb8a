/*
 * Checks the dates, the month names and the terms of the localization against a headless game that
 * is started for each test case and disposed after it. The language is set through static calls,
 * so a test that depends on one sets it before asking for text.
 */
using System.Reflection;
using Blackjack;
using Engine;
using Xunit;

namespace Tests.Screens;

public sealed class LocalizationTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("English", 1, "1st March 2026")]
    [InlineData("English", 12, "12th March 2026")]
    [InlineData("English", 22, "22nd March 2026")]
    [InlineData("Japanese", 3, "2026年3月3日")]
    public void The_notebook_writes_dates_by_hand(string language, int day, string text)
    {
        Localization.SetLanguage(language);
        Assert.Equal(text, Localization.GetOrdinalDate(new(2026, 3, day)));
    }

    [Fact]
    public void A_month_begins_with_a_large_letter()
    {
        Localization.SetLanguage("French");
        Assert.Equal("Mars 2026", Localization.GetCalendarMonthText(new(2026, 3, 1)));
    }

    [Theory]
    [InlineData(typeof(Localization.Text))]
    [InlineData(typeof(Localization.Mask))]
    public void Every_term_has_a_text(Type table)
    {
        foreach (var field in table.GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            // Fields of another type are passed over. A term passes when the lookup by its name
            // finds something, whatever that text says.
            if (field.GetValue(null) is Term term) Assert.NotNull(game.Game.Translations.Find(term.Name));
        }
    }
}
