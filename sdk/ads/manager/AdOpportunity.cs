using Engine;

namespace Kestrune.Ads;

/// <summary>One chance to show an ad at a placement.</summary>
public sealed class AdOpportunity
{
    public AdOpportunity(string placement, Dictionary<string, object?> customAnalyticsParams, List<IAdUnit>? adUnits)
    {
        Placement = placement;
        CustomAnalyticsParams = customAnalyticsParams;
        AdUnits = adUnits;
        customAnalyticsParams["ad_opportunity_id"] = Id;
    }

    public AdOpportunity(string placement, IAdUnit? adUnit)
        : this(placement, [], adUnit == null ? null : [adUnit])
    {
    }

    public string Id { get; } = RunningGame.Current.Chance.Guid().ToString();

    public string Placement { get; }

    public Dictionary<string, object?> CustomAnalyticsParams { get; }

    /// <summary>The candidates, best first. Usually the selector's own list, which changes with every later selection.</summary>
    public List<IAdUnit>? AdUnits { get; }

    /// <summary>The only candidate that is ever shown.</summary>
    public IAdUnit? AdUnit => AdUnits?.FirstOrDefault();

    /// <summary>The same chance, for the given unit alone if there is one.</summary>
    internal AdOpportunity For(IAdUnit? overrideAdUnit) =>
        overrideAdUnit == null ? this : new(Placement, CustomAnalyticsParams, [overrideAdUnit]);
}
