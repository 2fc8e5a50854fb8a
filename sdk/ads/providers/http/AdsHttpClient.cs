using Engine;
using KestRune.Network;
using Kestrune.Logging;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Kestrune.Ads.Http;

/// <summary>The ads' own client for JSON over HTTP: one request for each call, unsigned, and never tried again.</summary>
public sealed class AdsHttpClient : IHttpClient
{
    /// <summary>The time limit matters because an ad unit loads nothing else while it waits.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(30);

    readonly JsonSerializerSettings settings = new() { Converters = { new StringEnumConverter() } };
    readonly ILogger logger = Log.Logger;

    /// <summary>The server's address; any path in it is ignored. Without one nothing is sent.</summary>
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

        var text = request.ResponseText;
        var code = message.HttpStatusCode = request.ResponseCode;
        var outcome = $"{asked} {code} isDone: {request.IsDone} result: {request.Result}";
        logger.Info?.Log($"[RORIDU][Http] Response {outcome} time: {message.MillisecondsSinceStart} ms\n{Secrets.HideInJson(text)}\n");
        if (request.Result == WebResult.ConnectionError)
        {
            logger.Info?.Log($"[RORIDU][Http] webRequest failed with error code: {code}");
            return message;
        }

        if (code < 500 && await message.Read(string.IsNullOrWhiteSpace(text) ? "{}" : text, settings) is { } error)
        {
            logger.Error?.Log($"[RORIDU][Http] Failed to deserialize response {outcome}\n{Secrets.HideInJson(text)}\n");
            Game.Journal.Exception(new ServerResponseDeserializationException(path, error));
            return message;
        }

        message.StatusCode = StatusCode.Completed;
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
        if (verb is "POST" or "PUT") request.SetJsonBody(content);
        return request;
    }
}
