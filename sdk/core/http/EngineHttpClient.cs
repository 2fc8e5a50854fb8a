using System.Security.Cryptography;
using System.Text;
using Engine;
using Kestrune.Logging;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Newtonsoft.Json.Linq;

namespace KestRune.Network;

/// <summary>Sends JSON through the engine's web requests.</summary>
public sealed class EngineHttpClient : IHttpClient
{
    /// <summary>Without a time limit, a connection that died silently would keep the caller waiting for ever.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(1);

    readonly JsonSerializerSettings settings = new(JSON.Format) { Converters = { new StringEnumConverter() } };
    byte[]? signatureKeyBytes;

    /// <summary>The server's address; any path in it is ignored. Without one every call fails.</summary>
    public Uri? BaseUri { get; set; }

    /// <summary>Setting null or an empty text keeps the earlier key.</summary>
    public string? SignatureKey
    {
        set
        {
            if (!string.IsNullOrEmpty(value)) signatureKeyBytes = Encoding.UTF8.GetBytes(value);
        }
    }

    public string? BearerTokenAuthorization { get; set; }

    public Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequestMessage, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequestMessage requestMessage)
        where TRequestMessage : RequestMessage
    {
        string json;
        try
        {
            json = JsonConvert.SerializeObject(requestMessage, settings);
        }
        catch (Exception error)
        {
            Log.Logger.Error?.Log("[RORIDU][Http] Failed to serialize request");
            RunningGame.Current.Journal.Exception(error);
            return Task.FromResult(new ResponseMessage<TSuccessData, TErrorData>());
        }

        return SendAsync<TSuccessData, TErrorData>(path, method, json, requestMessage.Signed);
    }

    public async Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TSuccessData, TErrorData>(
        string path, HttpMethod method, string postContent, bool signed)
    {
        var response = new ResponseMessage<TSuccessData, TErrorData>();
        if (BaseUri == null) return response;

        var request = Write(path, method, postContent, signed);
        var name = $"{request.Verb} \"{Secrets.HideInAddress(request.Address)}\"";
        Log.Logger.Info?.Log($"[RORIDU][Http] Request {name}\n{Secrets.HideInJson(postContent)}\n");
        await request.Send();

        var text = request.ResponseText;
        var code = response.HttpStatusCode = request.ResponseCode;
        var outcome = $"{name} {code} isDone: {request.IsDone} result: {request.Result}";
        Log.Logger.Info?.Log($"[RORIDU][Http] Response {outcome} time: {response.MillisecondsSinceStart} ms\n{Secrets.HideInJson(text)}\n");
        if (request.Result == WebResult.ConnectionError)
        {
            Log.Logger.Info?.Log($"[RORIDU][Http] webRequest failed with error code: {code}");
            return response;
        }

        if (code >= 500)
        {
            response.StatusCode = StatusCode.ServerError;
            return response;
        }

        if (await response.Read(string.IsNullOrWhiteSpace(text) ? "{}" : text, settings) is { } error)
        {
            Log.Logger.Error?.Log($"[RORIDU][Http] Failed to deserialize response {outcome}\n{Secrets.HideInJson(text)}\n");
            RunningGame.Current.Journal.Exception(new ServerResponseDeserializationException(path, error));
            return response;
        }

        response.StatusCode = code >= 400 ? StatusCode.ServerError : StatusCode.Completed;
        return response;
    }

    WebRequest Write(string path, HttpMethod method, string content, bool signed)
    {
        var address = new UriBuilder(BaseUri!) { Path = path, Query = method == HttpMethod.Get ? GetQuery(content) : "" };
        var request = new WebRequest(address.Uri.AbsoluteUri, method.Method) { TimeLimit = LongestWait };
        if (method == HttpMethod.Post || method == HttpMethod.Put)
        {
            request.SetJsonBody(content);
            if (signed && ComputeSignature(request.Body) is { } signature) request.Headers["Signature"] = signature;
        }

        if (!string.IsNullOrEmpty(BearerTokenAuthorization)) request.Headers["Authorization"] = $"Bearer {BearerTokenAuthorization}";
        return request;
    }

    internal static string GetQuery(string json)
    {
        using var reader = new JsonTextReader(new StringReader(json)) { DateParseHandling = JSON.Format.DateParseHandling };
        var fields = JObject.Load(reader).Properties();
        return string.Join('&', fields.Select(field => $"{field.Name}={System.Net.WebUtility.UrlEncode(PlainText(field.Value))}"));
    }

    static string PlainText(JToken value) => value.Type switch
    {
        JTokenType.Null => "",
        JTokenType.String => (string)value!,
        _ => value.ToString(Formatting.None),
    };

    string? ComputeSignature(byte[] message)
    {
        if (signatureKeyBytes != null) return Convert.ToHexStringLower(HMACSHA256.HashData(signatureKeyBytes, message));
        Log.Logger.Error?.Log("[RORIDU][Http] Please set non-empty signature key to compute signatures.");
        return null;
    }
}
