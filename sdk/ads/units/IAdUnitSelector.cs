namespace Kestrune.Ads;

/// <summary>Puts the units that could serve a show in order, the best first.</summary>
public interface IAdUnitSelector
{
    /// <summary>Always the same list, filled anew. When another format stands first, "swap_reason" in the map says why.</summary>
    List<IAdUnit> Select(Dictionary<string, object?>? customAnalyticsParams);
}
