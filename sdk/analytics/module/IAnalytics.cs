namespace Kestrune.Analytics;

/// <summary>
/// Takes the events of the SDK's modules. Sending never throws. Components are added before <see cref="Init"/>, and a category
/// holds at most one of each class.
/// </summary>
public partial interface IAnalytics
{
    /// <summary>How often each event was sent since the game was installed.</summary>
    IEventCounter EventCounter { get; }

    /// <summary>Events that are sent before are lost. A second call does nothing.</summary>
    void Init();

    void SendEvent(AnalyticsEvent analyticsEvent);

    /// <exception cref="AlreadyInitializedException"/>
    void AddDecorators(List<IAnalyticsDecorator> decorators, params string[] eventCategories);

    /// <exception cref="AlreadyInitializedException"/>
    void AddSinks(List<IAnalyticsSink> sinks, params string[] eventCategories);

    /// <exception cref="AlreadyInitializedException"/>
    void AddPreprocessors(List<IAnalyticsPreprocessor> preprocessors, params string[] eventCategories);

    /// <exception cref="AlreadyInitializedException"/>
    void AddPostprocessors(List<IAnalyticsPostprocessor> postprocessors, params string[] eventCategories);

    private void Send<T>(T declared)
        where T : class => SendEvent(Declaration<T>.ToEvent(declared));
}
