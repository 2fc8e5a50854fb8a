/*
 * Posts the init request until an answer is successful, then hands that answer and its request to
 * the distributor. HandleAsync repeats Attempt, which turns exceptions into false, so the token
 * stays busy and handlers blocked by it keep waiting until then.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Makes the first call, and repeats it ever more slowly until it succeeds.</summary>
public sealed class InitRequestHandler(
    bool completed,
    RequestOrder requestOrder,
    ILiveOpsLogger logger,
    IHttpClient client,
    IResponseDistributor<InitResponseWithRequest> responseDistributor,
    IServiceLocator serviceLocator) : BaseRequestHandler(completed, requestOrder, logger, client)
{
    protected override async Task HandleAsync()
    {
        Logger.Log($"[KRNLiveOps] Init \"{Client.Url}\"");
        // The pause grows by a second each time, 1 s after the first failure and 2 s after the
        // second, without an upper limit.
        for (var failures = 1; !await Attempt(); failures++) await RunningGame.Current.Clock.Delay(TimeSpan.FromSeconds(failures));
    }

    async Task<bool> Attempt()
    {
        try
        {
            // Built anew for each attempt and passed on with its answer, so that the attributes
            // cleared are those this request carried.
            var request = CreateRequest<LiveOpsRequest>(serviceLocator);
            var response = await Post<InitResponse>("/api/v2/init", request);
            if (response.IsSuccessful) responseDistributor.Distribute(new InitResponseWithRequest(response.Data, request));
            return response.IsSuccessful;
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            return false;
        }
    }
}
