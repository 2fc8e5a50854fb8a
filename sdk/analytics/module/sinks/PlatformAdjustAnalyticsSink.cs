namespace Kestrune.Analytics;

/// <summary>Gives Adjust every event with its context, and without its payload.</summary>
public sealed class PlatformAdjustAnalyticsSink(IAnalyticsProxy proxy) : IAnalyticsSink
{
    public void Initialize()
    {
    }

    public void SendEvent(AnalyticsEvent analyticsEvent)
    {
        var context = new Dictionary<string, string>();
        foreach (var key in DataKeys.Context)
        {
            if (analyticsEvent.DataText(key) is { } text) context[key] = text;
        }

        proxy.SendAdjustEvent(analyticsEvent.Name, context);
    }
}
