namespace Kestrune.Analytics;

/// <summary>Keeps the events of the category "FirebaseOnly" from all other sinks.</summary>
public sealed class FirebaseOnlyPreprocessor : IAnalyticsPreprocessor
{
    public void ProcessEvent(AnalyticsEvent analyticsEvent)
    {
        if (!analyticsEvent.Categories.Contains(AnalyticsCategoryNames.FirebaseOnly)) return;
        foreach (var sinks in analyticsEvent.Sinks.Values) sinks.RemoveAll(static sink => sink is not FirebaseAnalyticsSink);
    }
}
