/*
 * Looks up the registered builders and registers a creator over each kind of request.
 */
namespace KestRune.LiveOps;

/// <summary>Registers the creators of requests, over the builders that are registered already.</summary>
public static class RequestCreatorsInitialisation
{
    public static void Initialise(IServiceLocator serviceLocator)
    {
        // GetService throws KeyNotFoundException if no builder has been registered yet. Both
        // creators keep the builder found here, so one registered later does not reach them.
        var envelope = serviceLocator.GetService<IRequestBuilder<LiveOpsRequest>>();
        serviceLocator.RegisterService<ILiveOpsRequestCreator<LiveOpsRequest>>(new LiveOpsRequestCreator(envelope));

        var chests = serviceLocator.GetService<IRequestBuilder<OpenChestRequest>>();
        serviceLocator.RegisterService<ILiveOpsRequestCreator<OpenChestRequest>>(new OpenChestRequestCreator(envelope, chests));
    }
}
