using Engine;
using KestRune.Network;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Sends the client's calls through the engine's web requests.</summary>
public sealed class EngineHttpClient(Uri? baseUri, ILiveOpsLogger logger) : JsonHttpClient, IHttpClient
{
    // Calls wait for each other, so one that never ended would hold up all the rest. A slow server gets more time at each new try, but
    // only up to a minute: after a long outage, a call that still hangs would keep the shop shut for as long again.
    TimeSpan longestWait = TimeSpan.FromSeconds(15);

    public Uri? Url { get; set; } = baseUri;

    protected override JsonSerializerSettings Settings => KestRune.JSON.Format;

    protected override string EmptyAnswer => "";

    protected override Action<string>? Info => logger.Enabled ? line => logger.Log($"[KRNLiveOps][Http] {line}") : null;

    protected override Action<string>? Error => line => logger.LogError($"[KRNLiveOps][Http] {line}");

    public async Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequest, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequest request)
    {
        var response = new ResponseMessage<TSuccessData, TErrorData>();
        if (Url == null || Serialize(request) is not { } json) return response;

        var start = RunningGame.Current.Clock.SinceStart;
        var web = new WebRequest(Url.AbsoluteUri.Trim('/') + path, method.Method) { TimeLimit = longestWait };
        if (method == HttpMethod.Post || method == HttpMethod.Put) web.SetJsonBody(json);
        if (await Exchange(web, json, response, static error => error)) response.StatusCode = StatusCode.Completed;
        else if (longestWait < TimeSpan.FromMinutes(1) && RunningGame.Current.Clock.SinceStart - start >= longestWait) longestWait *= 2;
        return response;
    }

    protected override string Outcome(WebRequest request) => $"isError: {request.Result == WebResult.ConnectionError}";

    protected override void ReportUnwritable(Exception error)
    {
        logger.Log("[KRNLiveOps][Http] Exception during json serialization");
        logger.Log(error.ToString());
    }
}
