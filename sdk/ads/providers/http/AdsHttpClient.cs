using System.Text;
using Engine;
using KestRune.Network;
using Kestrune.Logging;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Kestrune.Ads.Http;

/// <summary>The ads' own client for JSON over HTTP: one request for each call, unsigned, and never tried again.</summary>
public sealed class AdsHttpClient : IHttpClient
{
    /// <summary>An ad unit loads nothing else while it waits.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(30);

    readonly JsonSerializerSettings settings = new() { Converters = { new StringEnumConverter() } };
    readonly ILogger logger = Log.Logger;

    /// <summary>Names the server; a path of its own does not count. Without one nothing is sent.</summary>
    public Uri? BaseUri { get; set; }

    public string? BearerTokenAuthorization { get; set; }

    static RunningGame Game => RunningGame.Current;

    public static string ToHttpVerb(HttpMethod method) => method.Method is "GET" or "POST" or "PUT" or "DELETE" ? method.Method : "";

    public static string GetQuery(string postContent) => EngineHttpClient.GetQuery(postContent);

    public async Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequestMessage, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequestMessage request)
        where TRequestMessage : RequestMessage =>
        Serialize(request) is { } json ? await SendAsync<TSuccessData, TErrorData>(path, method, json) : new();

    public async Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TSuccessData, TErrorData>(
        string path, HttpMethod method, string postContent)
    {
        var message = new ResponseMessage<TSuccessData, TErrorData>();
        if (BaseUri == null) return message;

        var request = Write(new UriBuilder(BaseUri) { Path = path }, ToHttpVerb(method), postContent);
        var asked = $"{request.Verb} \"{Secrets.HideInAddress(request.Address)}\"";
        logger.Info?.Log($"[RORIDU][Http] Request {asked}\n{Secrets.HideInJson(postContent)}\n");
        await request.Send();

        var outcome = $"{asked} {request.ResponseCode} isDone: {request.IsDone} result: {request.Result}";
        var took = (Game.Clock.UtcNow - message.RequestStartTime).TotalMilliseconds;
        logger.Info?.Log($"[RORIDU][Http] Response {outcome} time: {took} ms\n{Secrets.HideInJson(request.ResponseText)}\n");
        message.HttpStatusCode = request.ResponseCode;
        if (request.Result == WebResult.ConnectionError)
        {
            logger.Info?.Log($"[RORIDU][Http] webRequest failed with error code: {request.ResponseCode}");
        }
        else if (request.ResponseCode >= 500 || await Read(request.ResponseText, message, path, outcome))
        {
            message.StatusCode = StatusCode.Completed;
        }

        return message;
    }

    string? Serialize(RequestMessage request)
    {
        try
        {
            return JsonConvert.SerializeObject(request, settings);
        }
        catch (Exception error)
        {
            logger.Error?.Log("[RORIDU][Http] Failed to serialize request");
            Game.Journal.Exception(error);
            return null;
        }
    }

    WebRequest Write(UriBuilder address, string verb, string content)
    {
        if (verb == "GET") address.Query = GetQuery(content);
        var request = new WebRequest(address.Uri.AbsoluteUri, verb) { TimeLimit = LongestWait };
        if (!string.IsNullOrEmpty(BearerTokenAuthorization)) request.Headers["Authorization"] = "Bearer " + BearerTokenAuthorization;
        if (verb is not ("POST" or "PUT")) return request;
        request.Body = Encoding.UTF8.GetBytes(content);
        request.Headers["Content-Type"] = "application/json";
        return request;
    }

    /// <summary>The reading has a frame of its own, apart from the arrival and from what the caller does next.</summary>
    async Task<bool> Read<TSuccessData, TErrorData>(
        string text, ResponseMessage<TSuccessData, TErrorData> message, string path, string outcome)
    {
        if (string.IsNullOrWhiteSpace(text)) text = "{}";
        await Game.Clock.Delay(1);
        try
        {
            if (message.HttpStatusCode >= 400) message.ErrorData = JsonConvert.DeserializeObject<TErrorData>(text, settings);
            else message.Data = JsonConvert.DeserializeObject<TSuccessData>(text, settings);
        }
        catch (Exception error)
        {
            logger.Error?.Log($"[RORIDU][Http] Failed to deserialize response {outcome}\n{Secrets.HideInJson(text)}\n");
            Game.Journal.Exception(new ServerResponseDeserializationException(path, error));
            return false;
        }

        await Game.Clock.Delay(1);
        return true;
    }
}
