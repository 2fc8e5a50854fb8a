/*
 * Posts the app, country and platform as JSON and turns the reply into a gate response. CallAsync
 * builds the body, signs it if there is a key, sends it and passes the finished request to Read.
 * Read checks the transport, the status code and the body in that order, and the first check that
 * fails decides the error class. Failures found there are logged and returned as Unknown, not
 * thrown. The fields are set once in the constructor, so calls share no changing state.
 */
using System.Security.Cryptography;
using System.Text;
using Engine;
using Newtonsoft.Json;

namespace Kestrune.AgeVerification;

/// <summary>Asks the gate with one signed request, and never a second time.</summary>
public sealed class HttpAgeVerificationGateClient : IAgeVerificationGateClient
{
    public const int GateTimeoutSeconds = 10;

    readonly string endpointUrl;
    readonly string appId;
    readonly byte[]? signatureKeyBytes;

    public HttpAgeVerificationGateClient(string? endpointUrl, string? appId, string? signatureKey = null)
    {
        if (string.IsNullOrEmpty(endpointUrl)) throw new ArgumentException("endpointUrl is required", nameof(endpointUrl));
        if (string.IsNullOrEmpty(appId)) throw new ArgumentException("appId is required", nameof(appId));
        (this.endpointUrl, this.appId) = (endpointUrl, appId);
        // Without a key the bytes stay null, and requests go out with no Signature header.
        signatureKeyBytes = string.IsNullOrEmpty(signatureKey) ? null : Encoding.UTF8.GetBytes(signatureKey);
    }

    /// <summary>
    /// HMAC-SHA256 over the body, as 64 lowercase hex digits.
    /// </summary>
    public static string ComputeSignatureHex(byte[] body, byte[] keyBytes) => Convert.ToHexStringLower(HMACSHA256.HashData(keyBytes, body));

    public async Task<AgeVerificationGateResponse> CallAsync(AgeVerificationGateRequest? request, CancellationToken ct = default)
    {
        if (request == null)
        {
            AgeLog.Logger.Error?.Log("[Gate] CallAsync received null request — returning Unknown");
            return AgeVerificationGateResponse.Unknown;
        }

        // Null values are sent as empty text, so both fields are in the body even when the country
        // is not known.
        var json = JsonConvert.SerializeObject(new RequestBody(appId, request.Jurisdiction ?? "", request.Platform ?? ""));
        AgeLog.Logger.Info?.Log($"[Gate] POST {endpointUrl} body={json}");
        var call = new WebRequest(endpointUrl, "POST") { TimeLimit = TimeSpan.FromSeconds(GateTimeoutSeconds) };
        call.SetJsonBody(json);
        // The signature covers the very bytes that are sent, so it has to come after SetJsonBody
        // and before Send. Changing the body later would make it wrong.
        if (signatureKeyBytes != null) call.Headers["Signature"] = ComputeSignatureHex(call.Body, signatureKeyBytes);
        await call.Send(ct);
        return Read(call);
    }

    static AgeVerificationGateResponse Read(WebRequest call)
    {
        var text = call.ResponseText;
        // A code of zero or less means that no HTTP status came, and is reported as null.
        int? code = call.ResponseCode > 0 ? call.ResponseCode : null;
        AgeLog.Logger.Info?.Log($"[Gate] HTTP {call.ResponseCode} result={call.Result} body={(code == null ? "<null>" : text)}");
        // Comes before the check of the code, so a request that did not succeed is classed as
        // Network even if it has a status. The code is still passed on.
        if (call.Result != WebResult.Success)
        {
            return Failed(GateErrorClass.Network, $"Transport error — recording as Unknown: {call.Error ?? $"HTTP {code}"}");
        }

        // 404 ends here as HttpError, while 204 with an empty body passes and becomes a ParseError
        // below. A missing code matches neither bound.
        if (code is < 200 or > 299) return Failed(GateErrorClass.HttpError, "Non-2xx response — recording as Unknown");
        if (text == "") return Failed(GateErrorClass.ParseError, "Empty response body — recording as Unknown");
        try
        {
            // The JSON text "null" is valid and throws nothing, so it needs a check of its own.
            if (JsonConvert.DeserializeObject<ResponseBody>(text) is not { } body)
            {
                return Failed(GateErrorClass.ParseError, "Response parsed to null — recording as Unknown");
            }

            // A reply that lacks this field reads as false, and so as Disabled.
            var outcome = body.Required ? GateOutcome.Enabled : GateOutcome.Disabled;
            return new(outcome, code, GateErrorClass.None, AgeTreatmentParser.FromMap(body.Treatments), body.IgnoreIosEligibilityCheck);
        }
        catch (JsonException error)
        {
            return Failed(GateErrorClass.ParseError, $"Failed to parse response — recording as Unknown: {error}");
        }

        // Uses the code from the enclosing method, so each failure keeps the HTTP status if there
        // was one.
        AgeVerificationGateResponse Failed(GateErrorClass errorClass, string message)
        {
            AgeLog.Logger.Error?.Log($"[Gate] {message}");
            return new(GateOutcome.Unknown, code, errorClass);
        }
    }

    sealed record RequestBody(
        [property: JsonProperty("app_id")] string AppId,
        [property: JsonProperty("jurisdiction")] string Jurisdiction,
        [property: JsonProperty("platform")] string Platform,
        [property: JsonProperty("installed_at")] string? InstalledAt = null);

    sealed record ResponseBody(
        [JsonProperty("age_verification_required")] bool Required,
        [JsonProperty("treatments")] Dictionary<string, TreatmentBody?>? Treatments,
        [JsonProperty("ignore_ios_eligibility_check")] bool IgnoreIosEligibilityCheck);
}
