/*
 * Offers one method per kind of component for single event categories, so that a module can be set
 * up without naming the category. Each method only hands its list to the general method for that
 * kind, together with one EventCategories value. The general method appends to the builder's
 * dictionary for the kind and returns the same builder, so calls can be chained. The order of
 * calls matters: it sets the order within a category, and the first component of a class is the
 * one that stays.
 */
namespace Kestrune.Analytics;

/// <content>Shorthands for the components of one category.</content>
public sealed partial class AnalyticsBuilder
{
    /// <summary>
    /// New items go behind those the category has already. With components of classes A and B in
    /// place, a list of B and C leaves A, B, C: the second B is dropped without an error, and the
    /// first instance stays.
    /// </summary>
    public AnalyticsBuilder WithGlobalPreprocessors(List<IAnalyticsPreprocessor> preprocessors) =>
        WithPreprocessors(preprocessors, EventCategories.Global);

    public AnalyticsBuilder WithGlobalPostprocessors(List<IAnalyticsPostprocessor> postprocessors) =>
        WithPostprocessors(postprocessors, EventCategories.Global);

    public AnalyticsBuilder WithGlobalDecorators(List<IAnalyticsDecorator> decorators) =>
        WithDecorators(decorators, EventCategories.Global);

    /// <summary>
    /// WithDefaults puts its four sinks into this category too. A sink of another class stands
    /// ahead of them when it is added before that call, and behind them when it is added after.
    /// </summary>
    public AnalyticsBuilder WithGlobalSinks(List<IAnalyticsSink> sinks) => WithSinks(sinks, EventCategories.Global);

    public AnalyticsBuilder WithCoreEventPreprocessors(List<IAnalyticsPreprocessor> preprocessors) =>
        WithPreprocessors(preprocessors, EventCategories.CoreEvent);

    public AnalyticsBuilder WithCoreEventPostprocessors(List<IAnalyticsPostprocessor> postprocessors) =>
        WithPostprocessors(postprocessors, EventCategories.CoreEvent);

    public AnalyticsBuilder WithCoreEventDecorators(List<IAnalyticsDecorator> decorators) =>
        WithDecorators(decorators, EventCategories.CoreEvent);

    /// <summary>
    /// An empty list still makes an entry for the category if there was none, but adds no component
    /// to it.
    /// </summary>
    public AnalyticsBuilder WithCoreEventSinks(List<IAnalyticsSink> sinks) => WithSinks(sinks, EventCategories.CoreEvent);

    public AnalyticsBuilder WithccrtcumulativePreprocessors(List<IAnalyticsPreprocessor> preprocessors) =>
        WithPreprocessors(preprocessors, EventCategories.ccrtcumulative);

    public AnalyticsBuilder WithccrtcumulativePostprocessors(List<IAnalyticsPostprocessor> postprocessors) =>
        WithPostprocessors(postprocessors, EventCategories.ccrtcumulative);

    public AnalyticsBuilder WithccrtcumulativeDecorators(List<IAnalyticsDecorator> decorators) =>
        WithDecorators(decorators, EventCategories.ccrtcumulative);

    /// <summary>
    /// A null list throws in the loop over the items, by which time the category may already have
    /// its new, empty entry.
    /// </summary>
    public AnalyticsBuilder WithccrtcumulativeSinks(List<IAnalyticsSink> sinks) => WithSinks(sinks, EventCategories.ccrtcumulative);

    public AnalyticsBuilder WithTimeFramedPreprocessors(List<IAnalyticsPreprocessor> preprocessors) =>
        WithPreprocessors(preprocessors, EventCategories.TimeFramed);

    public AnalyticsBuilder WithTimeFramedPostprocessors(List<IAnalyticsPostprocessor> postprocessors) =>
        WithPostprocessors(postprocessors, EventCategories.TimeFramed);

    public AnalyticsBuilder WithTimeFramedDecorators(List<IAnalyticsDecorator> decorators) =>
        WithDecorators(decorators, EventCategories.TimeFramed);

    /// <summary>
    /// The items are copied into the builder's own list, so changing the passed list afterwards has
    /// no effect here.
    /// </summary>
    public AnalyticsBuilder WithTimeFramedSinks(List<IAnalyticsSink> sinks) => WithSinks(sinks, EventCategories.TimeFramed);

    public AnalyticsBuilder WithCustomClientRevenueThresholdReachedPreprocessors(List<IAnalyticsPreprocessor> preprocessors) =>
        WithPreprocessors(preprocessors, EventCategories.CustomClientRevenueThresholdReached);

    public AnalyticsBuilder WithCustomClientRevenueThresholdReachedPostprocessors(List<IAnalyticsPostprocessor> postprocessors) =>
        WithPostprocessors(postprocessors, EventCategories.CustomClientRevenueThresholdReached);

    public AnalyticsBuilder WithCustomClientRevenueThresholdReachedDecorators(List<IAnalyticsDecorator> decorators) =>
        WithDecorators(decorators, EventCategories.CustomClientRevenueThresholdReached);

    /// <summary>
    /// Duplicates are looked for within this category only, so a sink of the same class may also be
    /// registered under Global.
    /// </summary>
    public AnalyticsBuilder WithCustomClientRevenueThresholdReachedSinks(List<IAnalyticsSink> sinks) =>
        WithSinks(sinks, EventCategories.CustomClientRevenueThresholdReached);

    public AnalyticsBuilder WithAdsPreprocessors(List<IAnalyticsPreprocessor> preprocessors) =>
        WithPreprocessors(preprocessors, EventCategories.Ads);

    public AnalyticsBuilder WithAdsPostprocessors(List<IAnalyticsPostprocessor> postprocessors) =>
        WithPostprocessors(postprocessors, EventCategories.Ads);

    public AnalyticsBuilder WithAdsDecorators(List<IAnalyticsDecorator> decorators) => WithDecorators(decorators, EventCategories.Ads);

    /// <summary>
    /// The check compares exact runtime classes: a subclass of a registered sink counts as a
    /// different class and is added beside it.
    /// </summary>
    public AnalyticsBuilder WithAdsSinks(List<IAnalyticsSink> sinks) => WithSinks(sinks, EventCategories.Ads);

    public AnalyticsBuilder WithIAPPreprocessors(List<IAnalyticsPreprocessor> preprocessors) =>
        WithPreprocessors(preprocessors, EventCategories.IAP);

    public AnalyticsBuilder WithIAPPostprocessors(List<IAnalyticsPostprocessor> postprocessors) =>
        WithPostprocessors(postprocessors, EventCategories.IAP);

    public AnalyticsBuilder WithIAPDecorators(List<IAnalyticsDecorator> decorators) => WithDecorators(decorators, EventCategories.IAP);

    /// <summary>
    /// Each kind has its own dictionary, so an object that is both a decorator and a sink can be
    /// registered as both.
    /// </summary>
    public AnalyticsBuilder WithIAPSinks(List<IAnalyticsSink> sinks) => WithSinks(sinks, EventCategories.IAP);

    public AnalyticsBuilder WithPushNotificationPreprocessors(List<IAnalyticsPreprocessor> preprocessors) =>
        WithPreprocessors(preprocessors, EventCategories.PushNotification);

    public AnalyticsBuilder WithPushNotificationPostprocessors(List<IAnalyticsPostprocessor> postprocessors) =>
        WithPostprocessors(postprocessors, EventCategories.PushNotification);

    public AnalyticsBuilder WithPushNotificationDecorators(List<IAnalyticsDecorator> decorators) =>
        WithDecorators(decorators, EventCategories.PushNotification);

    /// <summary>
    /// Repeated calls add up; nothing registered earlier is replaced or removed.
    /// </summary>
    public AnalyticsBuilder WithPushNotificationSinks(List<IAnalyticsSink> sinks) => WithSinks(sinks, EventCategories.PushNotification);
}
