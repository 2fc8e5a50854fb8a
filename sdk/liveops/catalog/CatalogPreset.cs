/*
 * Describes a sale as read from JSON; members are opt-in, so ValidTo stays out and is worked out
 * from the private seconds.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A sale across the whole catalogue.</summary>
[Documentation(DocumentationSection.ShopPreset)]
[JsonObject(MemberSerialization.OptIn)]
public sealed class CatalogPreset
{
    [JsonProperty("key")]
    public PresetKey? Key { get; set; }

    /// <summary>
    /// A missing valid_to counts as 0 and gives the start of 1970 in UTC.
    /// </summary>
    public DateTime ValidTo => DateTime.UnixEpoch.AddSeconds(ValidToSeconds);

    [JsonProperty("localisations")]
    public CatalogPresetLocalisation[]? Localisations { get; set; }

    [JsonProperty("valid_to")]
    int ValidToSeconds { get; set; }
}
