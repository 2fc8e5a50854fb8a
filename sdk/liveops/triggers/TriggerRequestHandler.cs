using Engine;

namespace KestRune.LiveOps;

/// <summary>Sends the user's queue of triggers until it is empty.</summary>
public sealed class TriggerRequestHandler(
    bool completed,
    RequestOrder requestOrder,
    LiveOpsUser liveOpsUser,
    ILiveOpsLogger logger,
    IHttpClient client,
    IResponseDistributor<LiveOpsCampaignsResponse> responseDistributor,
    IServiceLocator serviceLocator) : BaseRequestHandler(completed, requestOrder, logger, client)
{
    const int DelayAfterFailure = 1000;

    public override async Task InvokeAsync()
    {
        // Loop, because nothing else would send a trigger that came between the last check of the queue and the release of the token.
        do await base.InvokeAsync();
        while (RequestToken.Free && liveOpsUser.TriggerQueue.Count > 0);
    }

    protected override async Task HandleAsync()
    {
        do
        {
            if (!await SendTriggersAsync()) await RunningGame.Current.Clock.Delay(DelayAfterFailure);
        }
        while (liveOpsUser.TriggerQueue.Count > 0);
    }

    async Task<bool> SendTriggersAsync()
    {
        var request = CreateRequest<LiveOpsRequest>(serviceLocator);
        request.Triggers = [.. liveOpsUser.TriggerQueue];
        var response = await Post<LiveOpsCampaignsResponse>("/api/v1/campaigns", request);
        if (!response.IsSuccessful) return false;

        liveOpsUser.ClearSentAttributes(request.Attributes);
        Release(request.Triggers.Count);
        responseDistributor.Distribute(response.Data);
        return true;
    }

    void Release(int count)
    {
        for (var i = 0; i < count; i++)
        {
            liveOpsUser.TriggerQueue.Dequeue();
            liveOpsUser.TriggerRequestQueue.Dequeue().Complete();
        }

        liveOpsUser.SaveTriggerQueue();
    }
}
