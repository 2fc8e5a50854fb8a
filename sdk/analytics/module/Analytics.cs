/*
 * Finds the components for an event by its categories, in four tables that are filled first and
 * then closed by Init: Register refuses additions after it, and Process refuses events before it.
 * SendEvent wraps Process, which hands one and the same event object from stage to stage, so each
 * stage sees what the earlier ones changed. MilestoneHelper gets this object and sends the copies,
 * while the constructor fills the milestone tables from the attributes of three ad events. The
 * event counter is static and thus shared between instances.
 */
using Engine;
using Kestrune.Ads;

namespace Kestrune.Analytics;

/// <summary>
/// Passes each event through the components of its categories: all preprocessors, then the decorators, the sinks and the postprocessors.
/// Its milestone copies follow.
/// </summary>
public sealed class Analytics : IAnalytics
{
    static readonly PerGame<IEventCounter?> eventCounter = new(() => null);

    readonly IAnalyticsProxy proxy;
    readonly Dictionary<string, List<IAnalyticsDecorator>> decorators;
    readonly Dictionary<string, List<IAnalyticsPostprocessor>> postprocessors;
    readonly Dictionary<string, List<IAnalyticsPreprocessor>> preprocessors;
    readonly Dictionary<string, List<IAnalyticsSink>> sinks;
    readonly MilestoneHelper milestoneHelper;
    bool initialized;

    public Analytics(
        IAnalyticsProxy proxy,
        Dictionary<string, List<IAnalyticsDecorator>>? decorators = null,
        Dictionary<string, List<IAnalyticsPostprocessor>>? postprocessors = null,
        Dictionary<string, List<IAnalyticsPreprocessor>>? preprocessors = null,
        Dictionary<string, List<IAnalyticsSink>>? sinks = null)
    {
        this.proxy = proxy;
        // Dictionaries that are passed in are kept, not copied, so the caller's later changes to
        // them show here without passing the check in Register.
        this.decorators = decorators ?? [];
        this.postprocessors = postprocessors ?? [];
        this.preprocessors = preprocessors ?? [];
        this.sinks = sinks ?? [];
        milestoneHelper = new MilestoneHelper(this, proxy);
        AddMilestones(Declaration<AdImpression>.Attribute);
        AddMilestones(Declaration<AdImpressionInterstitial>.Attribute);
        AddMilestones(Declaration<AdImpressionRewarded>.Attribute);
    }

    // Counting is off for a player who got it with an update, or their next ad would count as their first.
    public IEventCounter EventCounter => eventCounter.Value ??= new EventCounter(enabled: !proxy.UpdatingUser);

    internal Dictionary<string, int[]> AttributeMilestones { get; } = [];

    internal Dictionary<string, string> MilestoneFormats { get; } = [];

    internal HashSet<string> SendMilestonesOnly { get; } = [];

    public void AddDecorators(List<IAnalyticsDecorator> decorators, params string[] eventCategories) =>
        Register(this.decorators, decorators, eventCategories);

    public void AddSinks(List<IAnalyticsSink> sinks, params string[] eventCategories) => Register(this.sinks, sinks, eventCategories);

    public void AddPreprocessors(List<IAnalyticsPreprocessor> preprocessors, params string[] eventCategories) =>
        Register(this.preprocessors, preprocessors, eventCategories);

    public void AddPostprocessors(List<IAnalyticsPostprocessor> postprocessors, params string[] eventCategories) =>
        Register(this.postprocessors, postprocessors, eventCategories);

    public void Init()
    {
        // A second call does nothing. A sink listed under several categories is initialized once,
        // as sinks are compared by reference. The flag is set only after the loop, so an event
        // sent from within a sink's Initialize is still refused.
        if (initialized) return;
        foreach (var sink in sinks.Values.SelectMany(static list => list).Distinct<IAnalyticsSink>(ReferenceEqualityComparer.Instance))
        {
            KestRune.ActionExtensions.SafeInvoke(sink.Initialize);
        }

        initialized = true;
    }

    /// <summary>
    /// Errors go to the journal and not to the caller. An event sent before Init is therefore lost,
    /// not kept for later.
    /// </summary>
    public void SendEvent(AnalyticsEvent analyticsEvent)
    {
        try
        {
            Process(analyticsEvent);
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
        }
    }

    internal static void SendToSinks(AnalyticsEvent analyticsEvent)
    {
        foreach (var sink in ComponentsFor(analyticsEvent, analyticsEvent.Sinks))
        {
            // Caught for each sink, so that one failing sink does not keep the event from those
            // after it.
            try
            {
                sink.SendEvent(analyticsEvent);
            }
            catch (Exception error)
            {
                RunningGame.Current.Journal.Exception(error);
            }
        }
    }

    /// <summary>
    /// Yields in the order of the event's categories, then of registration. Categories without
    /// components are skipped, and a component found under two of the event's categories comes
    /// twice.
    /// </summary>
    static IEnumerable<T> ComponentsFor<T>(AnalyticsEvent analyticsEvent, Dictionary<string, List<T>> components)
    {
        foreach (var category in analyticsEvent.Categories)
        {
            if (!components.TryGetValue(category, out var list)) continue;
            foreach (var component in list) yield return component;
        }
    }

    void Process(AnalyticsEvent analyticsEvent)
    {
        if (!initialized) throw new NotInitializedException();
        // The lists are copied for each event, so a component can drop a sink from this event
        // without changing the registered ones. The sinks themselves are shared.
        analyticsEvent.Sinks = CloneSinkDictionary();

        // Many events come without a payload, but decorators need one to write into.
        analyticsEvent.Payload ??= [];
        // Counted before the stages run, so the count stands even if one of them throws, and it is
        // up to date when the milestones are looked at.
        EventCounter.IncrementCount(analyticsEvent.Name);

        // An exception in a preprocessor, decorator or postprocessor ends the whole event, with
        // its milestone copies, unlike one in a sink.
        foreach (var preprocessor in ComponentsFor(analyticsEvent, preprocessors)) preprocessor.ProcessEvent(analyticsEvent);
        foreach (var decorator in ComponentsFor(analyticsEvent, decorators)) decorator.DecorateEvent(analyticsEvent);
        // An event such as AdImpression skips only the sinks here; it is still counted and passes
        // through the other stages.
        if (!SendMilestonesOnly.Contains(analyticsEvent.Name)) SendToSinks(analyticsEvent);
        foreach (var postprocessor in ComponentsFor(analyticsEvent, postprocessors)) postprocessor.ProcessEvent(analyticsEvent, this);
        milestoneHelper.SendMilestoneEvent(analyticsEvent);
    }

    Dictionary<string, List<IAnalyticsSink>> CloneSinkDictionary() =>
        sinks.ToDictionary(static category => category.Key, static category => category.Value.ToList());

    void Register<T>(Dictionary<string, List<T>> components, List<T> more, string[] categories)
        where T : class
    {
        if (initialized) throw new AlreadyInitializedException();
        components.AddUniqueItems(more, categories);
    }

    /// <summary>
    /// AdImpression gets an entry in all three tables. AdImpressionInterstitial gets none in
    /// SendMilestonesOnly, so the event itself is sent too. Declaring a name again replaces its
    /// milestones.
    /// </summary>
    void AddMilestones(KestruneAnalyticsEventAttribute declared)
    {
        AttributeMilestones[declared.Name] = declared.Milestones;
        if (declared.MilestoneFormat != null) MilestoneFormats[declared.Name] = declared.MilestoneFormat;
        if (declared.SendMilestonesOnly) SendMilestonesOnly.Add(declared.Name);
    }
}
