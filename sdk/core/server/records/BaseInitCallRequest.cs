using KestRune.Network;
using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>What every init call tells of the device and the game.</summary>
[JsonObject(MemberSerialization.OptIn)]
public abstract class BaseInitCallRequest : RequestMessage
{
    [JsonProperty("os")]
    public string? OperatingSystem { get; set; }

    [JsonProperty("language_code")]
    public string? LanguageCode { get; set; }

    /// <summary>The advertising id; all zeros when there is none.</summary>
    [JsonProperty("idfa")]
    public string? IDFA { get; set; }

    [JsonProperty("idfv")]
    public string? DeviceId { get; set; }

    [JsonProperty("device_model")]
    public string? DeviceModel { get; set; }

    [JsonProperty("app_version")]
    public string? AppVersion { get; set; }

    [JsonProperty("screen")]
    public ScreenInfo? Screen { get; set; }

    [JsonProperty("utc_offset")]
    public string? UtcOffset { get; set; }

    [JsonProperty("session_id")]
    public int SessionNumber { get; set; }

    [JsonProperty("attribution")]
    public AttributionData? Attribution { get; set; }

    /// <summary>Which of the maker's other games are on the device.</summary>
    [JsonProperty("installed_applications")]
    public List<string>? InstalledApps { get; set; }

    [JsonProperty("custom_attributes")]
    public Dictionary<string, string>? CustomAttributes { get; set; }

    /// <summary>The store that the game came from.</summary>
    [JsonProperty("install_mode")]
    public string? InstallMode { get; set; }

    [JsonProperty("set_app_id")]
    public string? SetAppId { get; set; }

    [JsonProperty("build_variant")]
    public string? BuildVariant { get; set; }

    /// <summary>In MiB.</summary>
    [JsonProperty("ram_capacity")]
    public long RamCapacity { get; set; }
}
