namespace Kestrune.Analytics;

/// <summary>Lets the core know which screen the player is on, for its session events.</summary>
public sealed class LastShownScreenNamePreprocessor(IAnalyticsProxy proxy) : IAnalyticsPreprocessor
{
    public void ProcessEvent(AnalyticsEvent analyticsEvent)
    {
        if (analyticsEvent.Name == EventNames.ScreenShownEvent) proxy.SetLastShownScreenName(analyticsEvent.DataText(DataKeys.ScreenName));
    }
}
