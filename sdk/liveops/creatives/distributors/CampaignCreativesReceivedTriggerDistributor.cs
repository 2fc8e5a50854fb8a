/*
 * An answer that carries creative models gets its count logged and is reported in one trigger,
 * which holds the models' ids in their order in the answer. A null or empty array sends nothing.
 */
namespace KestRune.LiveOps;

/// <summary>Tells the server which offers have arrived.</summary>
public sealed class CampaignCreativesReceivedTriggerDistributor(IServiceLocator serviceLocator) : IResponseDistributor<LiveOpsCampaignsResponse>
{
    public IServiceLocator ServiceLocator { get; set; } = serviceLocator;

    public void Distribute(LiveOpsCampaignsResponse response)
    {
        if (response.CreativeModels is not { Length: > 0 } models) return;
        ServiceLocator.GetService<ILiveOpsLogger>().Log($"[KRNLiveOps] Creative models received({models.Length})");
        ServiceLocator.GetService<ITriggersFacade>().SendTrigger(new CreativesReceivedTrigger([.. models.Select(model => model.Id)]));
    }
}
