namespace KestRune.Analytics;

/// <summary>The one place that is told of everything the game earns.</summary>
public interface IRevenueTracker
{
    void TrackAdRevenue(AdRevenueData data);

    void TrackIapRevenue(IapRevenueData data);
}
