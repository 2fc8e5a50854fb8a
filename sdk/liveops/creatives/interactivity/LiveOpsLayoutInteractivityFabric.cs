/*
 * Builds a composite for each creative. It hands every used element to all its handlers, and each
 * handler, or the proxy around it, lets through only its own kind.
 */
namespace KestRune.LiveOps;

/// <summary>What the elements of an offer do.</summary>
public sealed class LiveOpsLayoutInteractivityFabric(
    ITriggersFacade triggersFacade,
    ILiveOpsLogger logger,
    IAppLinkInvoker appLinkInvoker,
    IDataCache<SequentialOffersCurrentPositionsData> sequentialOffersCurrentPositionsDataCache) : ILayoutInteractivityFabric
{
    /// <summary>
    /// The sequence handler copies the model's positions during this call, so they must be final by
    /// then.
    /// </summary>
    public ILayoutInteractivity CreateLayoutInteractivity(CreativeModel model)
    {
        var trigger = new CreativeTriggerInteractivity(triggersFacade, model.Id);
        // A purchase in a sequence passes two handlers: one counts and reports it, the next saves
        // the new count.
        return new LayoutInteractivityComposite(
            new AppLinkLayoutInteractivity(model, logger, appLinkInvoker),
            Only(ElementTypeManifest.OfferContainer, trigger),
            Only(ElementTypeManifest.AppLinkButton, trigger),
            Only(ElementTypeManifest.CreativeClose, trigger),
            Only(ElementTypeManifest.SequentialOffers, new SequentialOffersLayoutInteractivity(model, triggersFacade, logger)),
            new SequentialOffersCurrentPositionCachingLayoutInteractivity(model, sequentialOffersCurrentPositionsDataCache, logger));
    }

    /// <summary>
    /// Needed for the shared trigger handler, which by itself would send for any kind.
    /// </summary>
    static ElementTypeManifestInteractivityProxy Only(ElementTypeManifest kind, ILayoutInteractivity inner) => new(kind, inner);
}
