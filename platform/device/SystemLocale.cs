using System.Globalization;
using Engine;

namespace Platform;

/// <summary>The language and region that the player has set the system to, such as "pt-BR".</summary>
public static class SystemLocale
{
    const string Plain = "en-US";

    public static readonly Answer<string> Name = new("locale", "language and region, such as de-DE; the user's", Ask);

    /// <summary>Nothing is set on some machines, servers above all. A stepped game is the same on every machine.</summary>
    static string Ask() => RunningGame.Current.Stepped || CultureInfo.CurrentUICulture.Name is "" ? Plain : CultureInfo.CurrentUICulture.Name;
}
