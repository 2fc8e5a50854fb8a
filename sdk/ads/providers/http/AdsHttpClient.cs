using Engine;
using KestRune.Network;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Kestrune.Ads.Http;

/// <summary>The ads' own client for JSON over HTTP: one request for each call, unsigned, and never tried again.</summary>
public sealed class AdsHttpClient : JsonHttpClient, IHttpClient
{
    /// <summary>The time limit matters because an ad unit loads nothing else while it waits.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(30);

    /// <summary>The server's address; any path in it is ignored. Without one nothing is sent.</summary>
    public Uri? BaseUri { get; set; }

    public string? BearerTokenAuthorization { get; set; }

    protected override JsonSerializerSettings Settings { get; } = new() { Converters = { new StringEnumConverter() } };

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
        var answered = await Exchange(request, postContent, message, error => new ServerResponseDeserializationException(path, error));
        if (answered) message.StatusCode = StatusCode.Completed;
        return message;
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
