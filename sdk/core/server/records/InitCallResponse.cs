using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KestRune.GameServer;

/// <summary>
/// The game server's answer to an init call: the session token, the account and the settings. What cannot be read is left out, because
/// without this answer nothing else is asked of a server.
/// </summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class InitCallResponse
{
    [JsonExtensionData]
    readonly Dictionary<string, JToken> customSections = [];

    [JsonProperty("token")]
    public string? Token { get; set; }

    [JsonProperty("account")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public AccountModel? Account { get; set; }

    /// <summary>The new values of remote configuration.</summary>
    [JsonProperty("settings")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public Dictionary<string, object?>? Settings { get; set; }

    [JsonProperty("data_regulations")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public DataRegulationsSettings? DataRegulations { get; set; }

    [JsonProperty("debug")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public DebugSettings? Debug { get; set; }

    [JsonProperty("configs")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public Dictionary<string, Config?>? Configs { get; set; }

    [JsonProperty("update_required")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public UpdateRequiredSettings? UpdateRequired { get; set; }

    /// <summary>Where the configuration section of that name can be downloaded, if the server has one.</summary>
    public string? ConfigUrl(string configName) => Configs?.GetValueOrDefault(configName)?.Url;

    /// <summary>A section that only some games know.</summary>
    /// <exception cref="JsonException">The section does not fit the type.</exception>
    public T? GetCustomSection<T>(string key) => customSections.TryGetValue(key, out var section) ? section.ToObject<T>() : default;
}
