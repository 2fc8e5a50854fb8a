using Engine;
using Kestrune.Platform.Extra;
using Newtonsoft.Json;
using Platform;

namespace KestRune;

/// <summary>Where players find help and the rules of using the game.</summary>
public sealed class SupportConfig
{
    public static SupportConfig? Instance => RunningGame.Current.Resources.Asset<SupportConfig>("SupportConfig");

    [JsonProperty]
    public string SupportEmail { get; private set; } = "";

    [JsonProperty]
    public string DefaultEmailTitle { get; private set; } = "";

    [JsonProperty]
    public string PrivacyPolicyUrl { get; private set; } = "";

    [JsonProperty]
    public string TermsAndConditionsUrl { get; private set; } = "";

    /// <summary>Opens a legal page. The game's own server has each in every language of the game.</summary>
    public static void OpenLegalPage(string url)
    {
        var game = RunningGame.Current;
        game.Device.OpenAddress(OwnServer.Address == "" ? url : $"{OwnServer.InPlaceOf(url)}/{game.Translations.Current.Code}");
    }

    public void OpenTermsAndConditionsUrl() => OpenLegalPage(TermsAndConditionsUrl);

    public void OpenPrivacyPolicyUrl() => OpenLegalPage(PrivacyPolicyUrl);

    /// <summary>Starts an email that ends with the facts that support needs. The player writes above the line.</summary>
    public void SendEmailToSupport(string? customTitle = null)
    {
        var game = RunningGame.Current;
        var device = game.Device;
        EmailHelper.SendEmail(SupportEmail, customTitle ?? DefaultEmailTitle, $"""



            ____________________
            Version: {device.AppVersion} ({BuildNumber.GetBuildNumber()})
            IDFA: {IDFAHelper.Get()}
            IDFV: {device.UniqueId}
            User: {SDKCore.GameServer.ExternalId}
            Language: {game.Translations.Current.Name}
            Region: {LanguageCode.Get()}
            TimeZone: {TimeZoneInfo.Local}
            Device: {device.Model}
            OS: {device.OperatingSystem}
            Screen: {game.Screen.Size.X}x{game.Screen.Size.Y} {KRNScreen.dpi} dpi

            """);
    }
}
