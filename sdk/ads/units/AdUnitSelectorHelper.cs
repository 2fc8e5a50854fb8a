namespace Kestrune.Ads;

/// <summary>Gathers the units of several slots, and finds the best among them.</summary>
public static class AdUnitSelectorHelper
{
    /// <summary>Adds to what the list holds already.</summary>
    public static void CollectAdUnits(List<IAdSlotLoader> loaders, List<IAdUnit> result)
    {
        foreach (var loader in loaders) result.AddRange(loader.AdSlotLayout.AdUnits);
    }

    /// <summary>The loaded unit that earns most; failing that the first with an id, or the first of all.</summary>
    public static IAdUnit? SelectAdUnitWithMaximumRevenue(List<IAdUnit> adUnits) =>
        adUnits.Where(unit => unit.IsLoaded).MaxBy(unit => unit.RankingRevenue)
        ?? adUnits.Find(unit => unit.IsConfigured)
        ?? adUnits.FirstOrDefault();

    /// <inheritdoc cref="SelectAdUnitWithMaximumRevenue(List{IAdUnit})"/>
    public static IAdUnit? SelectAdUnitWithMaximumRevenue(List<IAdSlotLoader> loaders)
    {
        List<IAdUnit> adUnits = [];
        CollectAdUnits(loaders, adUnits);
        return SelectAdUnitWithMaximumRevenue(adUnits);
    }
}
