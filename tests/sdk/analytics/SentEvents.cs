/*
 * Collects events in the order in which they are sent, with no stages and no need for Init, so
 * that a test can look at what a sender built.
 */
using Kestrune.Analytics;

namespace Tests.Sdk;

/// <summary>An analytics module that only keeps the events that it is sent.</summary>
sealed class SentEvents : IAnalytics
{
    public List<AnalyticsEvent> Events { get; } = [];

    /// <summary>
    /// Throws like the Add methods below, so that a test leaning on counts or stages fails at once.
    /// </summary>
    public IEventCounter EventCounter => throw new NotSupportedException();

    public void Init()
    {
    }

    public void SendEvent(AnalyticsEvent analyticsEvent) => Events.Add(analyticsEvent);

    public void AddDecorators(List<IAnalyticsDecorator> decorators, params string[] eventCategories) => throw new NotSupportedException();

    public void AddSinks(List<IAnalyticsSink> sinks, params string[] eventCategories) => throw new NotSupportedException();

    public void AddPreprocessors(List<IAnalyticsPreprocessor> preprocessors, params string[] eventCategories) =>
        throw new NotSupportedException();

    public void AddPostprocessors(List<IAnalyticsPostprocessor> postprocessors, params string[] eventCategories) =>
        throw new NotSupportedException();
}
