using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>One slot: ad units that are asked in turn until one has an ad.</summary>
public sealed class AdSlotLayoutData
{
    /// <summary>The slot after whose successful loads this one loads.</summary>
    [JsonProperty("parent")]
    public string? Parent { get; set; }

    [JsonProperty("adunits")]
    public List<AdUnitDataExtended?>? AdUnits { get; set; }

    [JsonProperty("refresh_settings")]
    public RefreshSettings? PeriodRefreshSettings { get; set; }

    /// <summary>The entries that name a unit at all.</summary>
    internal List<AdUnitDataExtended> Entries() => [.. AdUnits?.OfType<AdUnitDataExtended>().Where(entry => entry.AdUnit != null) ?? []];
}
