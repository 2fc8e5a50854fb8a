using Engine;
using Platform;

namespace KestRune;

/// <summary>The device's language as the servers write it: "pt-BR", "zh-Hans".</summary>
public static class LanguageCode
{
    public const string EnglishDefaultCode = "en-US";

    public static string Get()
    {
        var locale = GetLocale();
        if (locale.Split('-') is [var language, var script, _, ..]) return $"{language}-{script}";
        if (!locale.StartsWith("zh", StringComparison.Ordinal)) return locale;

        // Servers tell the two ways of writing Chinese apart, not its countries.
        return RunningGame.Current.Device.Language is "zh-Hans" or "zh-Hant" ? RunningGame.Current.Device.Language : locale;
    }

    static string GetLocale()
    {
        try
        {
            return SystemLocale.Name.Value;
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            return EnglishDefaultCode;
        }
    }
}
