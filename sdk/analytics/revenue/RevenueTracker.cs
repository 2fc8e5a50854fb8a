namespace KestRune.Analytics;

/// <summary>Takes what the game earns. No service is told yet.</summary>
public sealed class RevenueTracker : IRevenueTracker
{
    public void TrackAdRevenue(AdRevenueData data)
    {
    }

    public void TrackIapRevenue(IapRevenueData data)
    {
    }
}
