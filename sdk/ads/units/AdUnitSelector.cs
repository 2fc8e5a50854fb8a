namespace Kestrune.Ads;

/// <summary>Ranks the units of one format, together with those of the other where the configuration allows it.</summary>
/// <remarks>It may be asked in every frame, so it allocates nothing.</remarks>
public abstract class AdUnitSelector(List<IAdSlotLoader> own, List<IAdSlotLoader> borrowed, string borrowedType) : IAdUnitSelector
{
    readonly List<IAdUnit> result = new(10);

    protected abstract bool MayBorrow { get; }

    public static int ByLoadedThenRevenue(IAdUnit a, IAdUnit b)
    {
        if (a.IsLoaded != b.IsLoaded) return a.IsLoaded ? -1 : 1;
        var byRevenue = b.RankingRevenue.CompareTo(a.RankingRevenue);
        return byRevenue != 0 ? byRevenue : string.CompareOrdinal(a.AdUnitId, b.AdUnitId);
    }

    public List<IAdUnit> Select(Dictionary<string, object?>? customAnalyticsParams)
    {
        result.Clear();
        Rank(own);
        if (!MayBorrow) return result;

        var reason = result is [{ IsLoaded: true }, ..] ? "cpm" : "no_fill";
        Rank(borrowed);
        if (result is [var best, ..] && best.AnalyticsType == borrowedType) customAnalyticsParams?["swap_reason"] = reason;
        return result;
    }

    void Rank(List<IAdSlotLoader> loaders)
    {
        AdUnitSelectorHelper.CollectAdUnits(loaders, result);
        result.Sort(ByLoadedThenRevenue);
    }
}
