/*
 * Makes the two request builders and registers them with the service locator.
 * RequestCreatorsInitialisation looks them up there, so this has to run first.
 */
namespace KestRune.LiveOps;

/// <summary>Registers the builders of requests.</summary>
public sealed class RequestBuildersInitialisation(
    LiveOpsUser user,
    string? appId,
    string version,
    IDeviceUniqueIdentifier device,
    string utcOffset,
    IPlatformProvider platformProvider)
{
    public void Initialise(IServiceLocator serviceLocator)
    {
        var envelope = new LiveOpsRequestBuilder(user, appId, version, utcOffset, device, platformProvider);
        serviceLocator.RegisterService<IRequestBuilder<LiveOpsRequest>>(envelope);

        // One object goes in under three types, so that chests added through the aggregator are
        // the ones Build puts into the request.
        var chests = new OpenChestRequestBuilder();
        serviceLocator.RegisterService<IRequestBuilder<OpenChestRequest>>(chests);
        serviceLocator.RegisterService<IChestsRequestsAggregator>(chests);
        serviceLocator.RegisterService(chests);
    }
}
