using Engine;
using Secrets = KestRune.Network.Secrets;

namespace KestRune.LiveOps;

/// <summary>Sends the client's calls through the engine's web requests.</summary>
public sealed class EngineHttpClient(Uri? baseUri, ILiveOpsLogger logger) : IHttpClient
{
    /// <summary>Calls wait for each other, so one that never ended would hold up all the rest.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(15);

    public Uri? Url { get; set; } = baseUri;

    public async Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequest, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequest request)
    {
        var response = new ResponseMessage<TSuccessData, TErrorData>();
        if (Url == null || Serialize(request) is not { } json) return response;

        var web = new WebRequest(Url.AbsoluteUri.Trim('/') + path, method.Method) { TimeLimit = LongestWait };
        var name = $"{web.Verb} \"{web.Address}\"";
        if (logger.Enabled) logger.Log($"[KRNLiveOps][Http] Request {name}\n{Secrets.HideInJson(json)}\n");
        if (method == HttpMethod.Post || method == HttpMethod.Put) web.SetJsonBody(json);
        await web.Send();

        var text = web.ResponseText;
        var code = response.HttpStatusCode = web.ResponseCode;
        var lineBroke = web.Result == WebResult.ConnectionError;
        var outcome = $"{name} {code} isDone: {web.IsDone} isError: {lineBroke}";
        var time = response.MillisecondsSinceStart;
        if (logger.Enabled) logger.Log($"[KRNLiveOps][Http] Response {outcome} time: {time} ms\n{Secrets.HideInJson(text)}\n");
        if (lineBroke)
        {
            logger.Log($"[KRNLiveOps][Http] webRequest failed with error code: {code}");
            return response;
        }

        if (text != "" && code < 500 && await response.Read(text, KestRune.JSON.Format) is { } error)
        {
            logger.LogError($"[KRNLiveOps][Http] Failed to deserialize response {outcome}\n{Secrets.HideInJson(text)}\n");
            RunningGame.Current.Journal.Exception(error);
            return response;
        }

        response.StatusCode = StatusCode.Completed;
        return response;
    }

    string? Serialize(object? request)
    {
        try
        {
            return KestRune.JSON.Serialize(request);
        }
        catch (Exception error)
        {
            logger.Log("[KRNLiveOps][Http] Exception during json serialization");
            logger.Log(error.ToString());
            return null;
        }
    }
}
