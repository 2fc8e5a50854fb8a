namespace Kestrune.Ads;

/// <summary>The settings of a unit of a configured slot: a view of its entry, which a new configuration replaces.</summary>
public sealed class CustomAdUnitSettings(AdUnitDataExtended adUnitData) : IAdUnitSettings
{
    public AdUnitDataExtended AdUnitData { get; set; } = adUnitData;

    public string? AdUnitId => AdUnitData.AdUnit?.AdUnitId;

    public int RequestCountLimit => AdUnitData.RequestLimitCount;

    public double RevenueMultiplier => AdUnitData.RankingMultiplier;

    public T Get<T>(string key, T defaultValue) => AdUnitData.AdUnit is { } unit ? unit.GetCustomData(key, defaultValue) : defaultValue;
}
