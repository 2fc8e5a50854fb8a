/*
 * Turns a request record, or ready JSON, into one web request and a response object. Both
 * SendAsync overloads end in the second, which builds the request in Write, lets the inherited
 * Exchange send it, log it and fill the response, and then settles the StatusCode. The address,
 * key and bearer token are read anew for each call, so they must be set before sending.
 */
using System.Security.Cryptography;
using System.Text;
using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Newtonsoft.Json.Linq;

namespace KestRune.Network;

/// <summary>Sends JSON through the engine's web requests.</summary>
public sealed class EngineHttpClient : JsonHttpClient, IHttpClient
{
    /// <summary>Without a time limit, a connection that died silently would keep the caller waiting for ever.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(1);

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

    protected override JsonSerializerSettings Settings { get; } = new(JSON.Format) { Converters = { new StringEnumConverter() } };

    /// <summary>
    /// A record that cannot be serialized is logged by Serialize and never sent; the caller gets a
    /// fresh response, whose StatusCode is Failed.
    /// </summary>
    public async Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TRequestMessage, TSuccessData, TErrorData>(
        string path, HttpMethod method, TRequestMessage requestMessage)
        where TRequestMessage : RequestMessage =>
        Serialize(requestMessage) is { } json ? await SendAsync<TSuccessData, TErrorData>(path, method, json, requestMessage.Signed) : new();

    public async Task<ResponseMessage<TSuccessData, TErrorData>> SendAsync<TSuccessData, TErrorData>(
        string path, HttpMethod method, string postContent, bool signed)
    {
        var response = new ResponseMessage<TSuccessData, TErrorData>();
        if (BaseUri == null) return response;

        var request = Write(path, method, postContent, signed);
        var answered = await Exchange(request, postContent, response, error => new ServerResponseDeserializationException(path, error));
        // Without a readable answer the initial Failed stays. A 404 or 503 becomes ServerError,
        // though from 500 up Exchange leaves the text unread.
        if (answered) response.StatusCode = response.HttpStatusCode >= 400 ? StatusCode.ServerError : StatusCode.Completed;
        return response;
    }

    WebRequest Write(string path, HttpMethod method, string content, bool signed)
    {
        var address = new UriBuilder(BaseUri!) { Path = path, Query = method == HttpMethod.Get ? GetQuery(content) : "" };
        var request = new WebRequest(address.Uri.AbsoluteUri, method.Method) { TimeLimit = LongestWait };
        if (method == HttpMethod.Post || method == HttpMethod.Put)
        {
            request.SetJsonBody(content);
            // The signature covers the body's bytes, so the body must be set first.
            if (signed && ComputeSignature(request.Body) is { } signature) request.Headers["Signature"] = signature;
        }

        if (!string.IsNullOrEmpty(BearerTokenAuthorization)) request.Headers["Authorization"] = $"Bearer {BearerTokenAuthorization}";
        return request;
    }

    internal static string GetQuery(string json)
    {
        // Keeps a text that looks like a date as it was written, instead of parsing and
        // reformatting it.
        using var reader = new JsonTextReader(new StringReader(json)) { DateParseHandling = JSON.Format.DateParseHandling };
        var fields = JObject.Load(reader).Properties();
        // {"a":"x y","b":null} becomes a=x+y&b=. Only values are encoded, not names.
        return string.Join('&', fields.Select(field => $"{field.Name}={System.Net.WebUtility.UrlEncode(PlainText(field.Value))}"));
    }

    /// <summary>
    /// Strings go without their JSON quotes; numbers, lists and objects go as compact JSON.
    /// </summary>
    static string PlainText(JToken value) => value.Type switch
    {
        JTokenType.Null => "",
        JTokenType.String => (string)value!,
        _ => value.ToString(Formatting.None),
    };

    string? ComputeSignature(byte[] message)
    {
        if (signatureKeyBytes != null) return Convert.ToHexStringLower(HMACSHA256.HashData(signatureKeyBytes, message));
        Error?.Invoke("Please set non-empty signature key to compute signatures.");
        return null;
    }
}
