using System.Globalization;
using Engine;

namespace Platform;

/// <summary>The language and region that the player has set the system to, such as "pt-BR".</summary>
public static class SystemLocale
{
    const string Plain = "en-US";

    public static readonly Answer<string> Name = new(
        "locale", "such as de-DE, for prices, the store's country and what servers are told, not for the game's texts; the user's", Ask);

    /// <summary>Some machines, especially servers, have no locale set. A stepped game gets the same one on every machine.</summary>
    static string Ask() => RunningGame.Current.Stepped || CultureInfo.CurrentUICulture.Name is "" ? Plain : CultureInfo.CurrentUICulture.Name;
}
