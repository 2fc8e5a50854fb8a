using Engine;
using KestRune;

namespace Kestrune.Popups;

/// <summary>Texts for dialogs that may come before the player has chosen a language.</summary>
public static class LocalizationHelper
{
    static Translations Texts => RunningGame.Current.Translations;

    /// <summary>The text of the remote term, or else of the default one.</summary>
    public static string GetLocalizedString(string defaultKey, string? remoteKey, bool useDeviceLanguage)
    {
        var language = useDeviceLanguage ? DeviceLanguage() : null;
        if (!string.IsNullOrEmpty(remoteKey) && Texts.Find(remoteKey, language) is { Length: > 0 } remote) return remote;
        return Texts.Find(defaultKey, language) is { Length: > 0 } text ? text : Texts.Find(defaultKey) ?? "";
    }

    public static string GetLocalizedStringWithDefaultValue(string defaultKey, string defaultValue, string? remoteKey, bool useDeviceLanguage) =>
        GetLocalizedString(defaultKey, remoteKey, useDeviceLanguage) is { Length: > 0 } text && text != defaultKey ? text : defaultValue;

    static Language? DeviceLanguage()
    {
        var code = LanguageCode.Get();
        return Texts.ByCode(code) ?? Texts.ByCode(code.Split('-')[0]);
    }
}
