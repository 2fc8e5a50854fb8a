using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Kestrune.Ads;

/// <summary>Which provider serves a unit under which id; whatever else is said about it is kept for that provider.</summary>
public sealed class AdUnitData
{
    [JsonProperty("mediation")]
    public string? Mediation { get; set; }

    [JsonProperty("ios_adunit_id")]
    public string? IosAdUnitId { get; set; }

    [JsonProperty("android_adunit_id")]
    public string? AndroidAdUnitId { get; set; }

    [JsonProperty("tag")]
    public string? Tag { get; set; }

    [JsonIgnore]
    public string? AdUnitId => PlatformHelper.GetId(IosAdUnitId, AndroidAdUnitId);

    [JsonExtensionData]
    Dictionary<string, JToken>? CustomData { get; set; }

    /// <summary>Throws for a value that is there and is no <typeparamref name="T"/>.</summary>
    public T GetCustomData<T>(string key, T defaultValue) =>
        CustomData?.GetValueOrDefault(key) is { } value ? value.ToObject<T>()! : defaultValue;
}
