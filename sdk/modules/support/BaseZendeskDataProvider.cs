/*
 * Collects device, locale and version facts anew on each call, under the names that
 * CustomFields.Build later looks up; a subclass can override either method.
 */
using Engine;
using Kestrune.Platform.Extra;

namespace KestRune.Zendesk;

/// <summary>Tells support of install, device and version. It knows nobody's name.</summary>
public class BaseZendeskDataProvider : IZendeskDataProvider
{
    /// <summary>
    /// A key must equal the name in the custom fields file, case included, or Build logs a warning
    /// and leaves that field out.
    /// </summary>
    public virtual Dictionary<string, string> GetFields()
    {
        var game = RunningGame.Current;
        return new()
        {
            ["User"] = SDKCore.GameServer.ExternalId,
            ["IDFV"] = game.Device.UniqueId,
            ["Device"] = game.Device.Model,
            ["OS"] = game.Device.OperatingSystem,
            ["TimeZone"] = TimeZoneInfo.Local.DisplayName,
            ["IDFA"] = IDFAHelper.Get() ?? "",
            ["Screen"] = FormattableString.Invariant($"{game.Screen.Size.X}x{game.Screen.Size.Y} {KRNScreen.dpi} dpi"),
            ["Region"] = LanguageCode.Get(),
            ["Version"] = $"{game.Device.AppVersion} ({BuildNumber.GetBuildNumber()})",
            ["Language"] = game.Translations.Current.Name,
        };
    }

    public virtual UserCredentials GetUserCredentials() => new("", "");
}
