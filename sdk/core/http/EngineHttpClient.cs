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
    /// <summary>A line that died without a word would otherwise keep the caller waiting for ever.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(1);

    readonly JsonSerializerSettings settings = new(JSON.Format) { Converters = { new StringEnumConverter() } };
    byte[]? signatureKeyBytes;

    /// <summary>Names the server; a path of its own does not count. Without one every call fails.</summary>
    public Uri? BaseUri { get; set; }

    /// <summary>Nothing, or an empty text, leaves the earlier key in place.</summary>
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
            return Task.FromResult(NewResponse<TSuccessData, TErrorData>());
        }

        return SendAsync<TSuccessData, TErrorData>(path, method, json, requestMessage.Signed);
    }

    public async Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TSuccessData, TErrorData>(
        string path, HttpMethod method, string postContent, bool signed)
    {
        var response = NewResponse<TSuccessData, TErrorData>();
        if (BaseUri == null) return response;

        var request = Write(path, method, postContent, signed);
        var name = $"{request.Verb} \"{Secrets.HideInAddress(request.Address)}\"";
        Log.Logger.Info?.Log($"[RORIDU][Http] Request {name}\n{Secrets.HideInJson(postContent)}\n");
        await request.Send();

        var text = request.ResponseText;
        var code = response.HttpStatusCode = request.ResponseCode;
        var outcome = $"{name} {code} isDone: {request.IsDone} result: {request.Result}";
        var time = (RunningGame.Current.Clock.UtcNow - response.RequestStartTime).TotalMilliseconds;
        Log.Logger.Info?.Log($"[RORIDU][Http] Response {outcome} time: {time} ms\n{Secrets.HideInJson(text)}\n");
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

        // Several large answers that come together are read in frames of their own.
        await RunningGame.Current.Clock.Delay(1);
        try
        {
            Read(string.IsNullOrWhiteSpace(text) ? "{}" : text, response);
        }
        catch (Exception error)
        {
            Log.Logger.Error?.Log($"[RORIDU][Http] Failed to deserialize response {outcome}\n{Secrets.HideInJson(text)}\n");
            RunningGame.Current.Journal.Exception(new ServerResponseDeserializationException(path, error));
            return response;
        }

        await RunningGame.Current.Clock.Delay(1);
        return response;
    }

    static ResponseMessage<TSuccessData, TErrorData> NewResponse<TSuccessData, TErrorData>() =>
        new() { RequestStartTime = RunningGame.Current.Clock.UtcNow };

    WebRequest Write(string path, HttpMethod method, string content, bool signed)
    {
        var address = new UriBuilder(BaseUri!) { Path = path, Query = method == HttpMethod.Get ? GetQuery(content) : "" };
        var request = new WebRequest(address.Uri.AbsoluteUri, method.Method) { TimeLimit = LongestWait };
        if (method == HttpMethod.Post || method == HttpMethod.Put)
        {
            request.Body = Encoding.UTF8.GetBytes(content);
            request.Headers["Content-Type"] = "application/json";
            if (signed && ComputeSignature(request.Body) is { } signature) request.Headers["Signature"] = signature;
        }

        if (!string.IsNullOrEmpty(BearerTokenAuthorization)) request.Headers["Authorization"] = $"Bearer {BearerTokenAuthorization}";
        return request;
    }

    void Read<TSuccessData, TErrorData>(string text, ResponseMessage<TSuccessData, TErrorData> response)
    {
        if (response.HttpStatusCode >= 400)
        {
            response.ErrorData = JsonConvert.DeserializeObject<TErrorData>(text, settings);
            response.StatusCode = StatusCode.ServerError;
        }
        else
        {
            response.Data = JsonConvert.DeserializeObject<TSuccessData>(text, settings);
            response.StatusCode = StatusCode.Completed;
        }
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
