/*
 * Gathers preprocessors, postprocessors, decorators and sinks in four dictionaries keyed by event
 * category, and makes the module from them. The public methods pass the dictionary of their kind
 * to one generic helper, which appends through AddUniqueItems and returns the builder for
 * chaining. Build comes last and gives the dictionaries to a new Analytics, along with the proxy
 * that the default components use too.
 */
using Kestrune.Logging;

namespace Kestrune.Analytics;

/// <summary>Collects the components of an analytics module, category by category.</summary>
public sealed partial class AnalyticsBuilder(IAnalyticsProxy proxy)
{
    readonly Dictionary<string, List<IAnalyticsDecorator>> decorators = [];
    readonly Dictionary<string, List<IAnalyticsPostprocessor>> postprocessors = [];
    readonly Dictionary<string, List<IAnalyticsPreprocessor>> preprocessors = [];
    readonly Dictionary<string, List<IAnalyticsSink>> sinks = [];

    public AnalyticsBuilder WithPreprocessors(List<IAnalyticsPreprocessor> preprocessors, params string[] eventCategories) =>
        With(this.preprocessors, preprocessors, eventCategories);

    public AnalyticsBuilder WithPostprocessors(List<IAnalyticsPostprocessor> postprocessors, params string[] eventCategories) =>
        With(this.postprocessors, postprocessors, eventCategories);

    public AnalyticsBuilder WithDecorators(List<IAnalyticsDecorator> decorators, params string[] eventCategories) =>
        With(this.decorators, decorators, eventCategories);

    public AnalyticsBuilder WithSinks(List<IAnalyticsSink> sinks, params string[] eventCategories) =>
        With(this.sinks, sinks, eventCategories);

    /// <summary>
    /// The defaults register like a caller's own components, so order decides: a
    /// FirebaseAnalyticsSink added to Global before this call stays and the default one is dropped,
    /// while one added afterwards is itself dropped.
    /// </summary>
    public AnalyticsBuilder WithDefaults() =>
        WithGlobalPreprocessors([new FirebaseOnlyPreprocessor(), new LastShownScreenNamePreprocessor(proxy)])
            .WithGlobalDecorators([new AnalyticsTrackerDecorator(proxy), new GameRoundIdDecorator(proxy)])
            .WithGlobalSinks(
            [
                new KestruneAnalyticsSink(LoggerFactory.Default.GetAnalyticsLogger(), proxy),
                new AppsFlyerAnalyticsSink(proxy),
                new FirebaseAnalyticsSink(LoggerFactory.Default.GetAnalyticsLogger<FirebaseAnalyticsSink>(), proxy),
                new PlatformAdjustAnalyticsSink(proxy),
            ])
            .WithDecorators([new MemoryInfoDecorator(proxy)], AnalyticsCategoryNames.MemoryInfo);

    /// <summary>The module shares the list of each category with the builder, so a builder is good for one module.</summary>
    public IAnalytics Build() => new Analytics(proxy, new(decorators), new(postprocessors), new(preprocessors), new(sinks));

    AnalyticsBuilder With<T>(Dictionary<string, List<T>> components, List<T> more, string[] categories)
        where T : class
    {
        // The same object goes into each category given. Without categories there is nothing to
        // loop over, and nothing is registered.
        components.AddUniqueItems(more, categories);
        return this;
    }
}
