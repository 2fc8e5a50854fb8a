/*
 * Holds the app id and a server address for each environment, and picks the address to use.
 * LiveOpsUrl follows Environment, where a stored setting goes before the packaged default, while
 * UrlForEnvironment lets the caller choose.
 */
using Engine;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The packaged addresses of the live-ops servers.</summary>
[Documentation(DocumentationSection.Configuration)]
[JsonObject(MemberSerialization.OptIn)]
public sealed class LiveOpsConfig
{
    public const string AssetName = "KRNLiveOpsConfig";
    public const string LiveOpsEnvironmentPrefsKey = "KRN_LiveOps_EnvironmentOverride";

    [JsonProperty("appId")]
    public string? AppId { get; set; }

    /// <summary>For tools that work without a game server; the client follows the game server's environment.</summary>
    public LiveOpsEnvironment Environment =>
        (LiveOpsEnvironment)RunningGame.Current.Settings.GetInt(LiveOpsEnvironmentPrefsKey, (int)DefaultEnvironment);

    public string? LiveOpsUrl => UrlForEnvironment(Environment);

    /// <summary>
    /// Production if the JSON leaves it out, since that is the enum's zero. Private, yet read from
    /// JSON because of its attribute.
    /// </summary>
    [JsonProperty("environment")]
    LiveOpsEnvironment DefaultEnvironment { get; set; }

    [JsonProperty("productionSettings")]
    LiveOpsEnvironmentSettings? Production { get; set; } = new("https://liveops.kestrune.example");

    [JsonProperty("stagingSettings")]
    LiveOpsEnvironmentSettings? Staging { get; set; } = new("https://liveops.staging.kestrune.example");

    /// <summary>
    /// Has no built-in address, so the development URL is null until the JSON gives one.
    /// </summary>
    [JsonProperty("developmentSettings")]
    LiveOpsEnvironmentSettings? Development { get; set; }

    /// <summary>
    /// Gives null for an environment without settings, and for a number outside the enum, such as a
    /// stored 7.
    /// </summary>
    public string? UrlForEnvironment(LiveOpsEnvironment environment) => environment switch
    {
        LiveOpsEnvironment.Production => Production?.ServerUrl,
        LiveOpsEnvironment.Staging => Staging?.ServerUrl,
        LiveOpsEnvironment.Development => Development?.ServerUrl,
        _ => null,
    };
}
