namespace Kestrune.Ads.Fake;

/// <summary>Puts a loaded fake ad before all real ones while testers have switched fake ads on.</summary>
public abstract class FakeAdUnitSelector(FakeAdProvider fakeAdProvider, IAdUnitSelector selector) : IAdUnitSelector
{
    protected FakeAdProvider Provider => fakeAdProvider;

    protected abstract IAdUnit Own { get; }

    /// <summary>The unit of the other format, where the configuration lets that stand in.</summary>
    protected abstract IAdUnit? Borrowed { get; }

    public List<IAdUnit> Select(Dictionary<string, object?>? customAnalyticsParams)
    {
        var units = selector.Select(customAnalyticsParams);
        if (!Provider.IsEnabled || !Provider.IsAllowed) return units;
        if (Own.IsLoaded)
        {
            units.Insert(0, Own);
        }
        else if (Borrowed is { IsLoaded: true } other)
        {
            customAnalyticsParams?["swap_reason"] = "no_fill";
            units.Insert(0, other);
        }

        return units;
    }
}
