using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>The player's language, dates written in it, and the texts that the game fills in while it runs.</summary>
public static partial class Localization
{
    static readonly PerGame<Action?> languageChanged = new(() => null);

    /// <summary>Raised after the player's choice, even of the same language.</summary>
    public static event Action? LanguageChanged
    {
        add => languageChanged.Value += value;
        remove => languageChanged.Value -= value;
    }

    /// <summary>In the order in which players see them.</summary>
    public static IReadOnlyList<string> SupportedLanguages =>
        [.. Translations.Languages.Where(static language => language.Enabled).Select(static language => language.Name)];

    public static string CurrentLanguage => Translations.Current.Name;

    static Translations Translations => RunningGame.Current.Translations;

    public static void SetLanguage(string language)
    {
        Translations.Choose(language);
        languageChanged.Value?.Invoke();
    }

    public static void EnableAllSupportedLanguages()
    {
        foreach (var language in Translations.Languages) language.Enabled = true;
    }

    public static string GetDateText(DateTime date, string format) => date.ToString(format, Translations.Current.Culture);

    /// <summary>Month and year, with a capital first letter, which many languages would not give the month.</summary>
    public static string GetCalendarMonthText(DateTime firstDayOfDisplayedMonth)
    {
        var text = GetDateText(firstDayOfDisplayedMonth, "Y");
        return text[..1].ToUpper(Translations.Current.Culture) + text[1..];
    }

    /// <summary>The date as the notebook writes it by hand, in languages that have a way for that.</summary>
    public static string GetOrdinalDate(DateTime date) => CurrentLanguage switch
    {
        "English" => Mask.DailyChallengeNotebookOrdinalDateMask.With(date.Day.GetOrdinal(), GetCalendarMonthText(date)),
        "Japanese" => Mask.DailyChallengeNotebookOrdinalDateMask.With(GetCalendarMonthText(date), date.Day),
        _ => date.ToString("d"),
    };
}
