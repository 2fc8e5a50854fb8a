/*
 * Wraps the chest request and its mediator in a loader and registers it through a resolver.
 */
namespace KestRune.LiveOps;

/// <summary>Registers the loader that opens chests.</summary>
public sealed class EventsLoadingInitialisation(
    IRequestHandler openChestsRequestHandler,
    EventsCurrentReceivedMediator openChestsEventsCurrentReceivedMediator)
{
    /// <summary>
    /// Must run before OpenChestsEventsDataLoader loads, since that looks up this resolver and the
    /// same token.
    /// </summary>
    public void Initialise(IServiceLocator serviceLocator)
    {
        var resolver = new EventsLoaderResolver();
        var loader = new EventsXLoader(openChestsRequestHandler, openChestsEventsCurrentReceivedMediator);
        resolver.AddEventsLoader(OpenChestsEventsDataLoader.EventLoaderResolveToken, loader);
        serviceLocator.RegisterService(resolver);
    }
}
