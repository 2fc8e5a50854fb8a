/*
 * Accepts every call and drops what it is given, so modules can send events without asking whether
 * analytics exist.
 */
namespace Kestrune.Analytics;

/// <summary>For a game whose modules tell nobody what happens in them.</summary>
public sealed class NoAnalytics : IAnalytics
{
    /// <summary>
    /// A real counter, created disabled, so callers get an object and not null.
    /// </summary>
    public IEventCounter EventCounter { get; } = new EventCounter(enabled: false);

    public void Init()
    {
    }

    public void SendEvent(AnalyticsEvent analyticsEvent)
    {
    }

    /// <summary>
    /// The decorators are not kept, and so are never called.
    /// </summary>
    public void AddDecorators(List<IAnalyticsDecorator> decorators, params string[] eventCategories)
    {
    }

    public void AddSinks(List<IAnalyticsSink> sinks, params string[] eventCategories)
    {
    }

    public void AddPreprocessors(List<IAnalyticsPreprocessor> preprocessors, params string[] eventCategories)
    {
    }

    public void AddPostprocessors(List<IAnalyticsPostprocessor> postprocessors, params string[] eventCategories)
    {
    }
}
