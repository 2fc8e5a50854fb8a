/*
 * Answers one signed POST call that asks whether a jurisdiction requires age verification. The
 * signature is checked first, with the key kept for the caller's app_id, and only then is the
 * jurisdiction looked up in the published rules.
 */
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Tells a game whether the player's age matters in a country, by the rules in "published/age_gate.json".</summary>
public sealed class AgeGate
{
    readonly Rules rules = Published.Json<Rules>("age_gate.json");

    internal AgeGate(Endpoints endpoints) => endpoints.Post("/api/v1/age_regulated", Answer);

    ServerAnswer Answer(ServerRequest request, JObject body)
    {
        if (!IsSigned(request, (string?)body["app_id"] ?? "")) return ServerAnswer.Json(new { code = 0, message = "The signature is wrong" }, 401);
        // Case does not matter here, and a missing jurisdiction matches nothing, so it counts as
        // not regulated.
        return rules.Regulated.Contains((string?)body["jurisdiction"], StringComparer.OrdinalIgnoreCase)
            ? ServerAnswer.Json(new { age_verification_required = true, treatments = rules.Treatments })
            : ServerAnswer.Json(new { age_verification_required = false });
    }

    bool IsSigned(ServerRequest request, string appId)
    {
        if (!rules.SignatureKeys.TryGetValue(appId, out var key)) return false;
        // The HMAC covers the body's bytes as received, so JSON that is parsed and written again
        // may not match. The signature is compared as lower-case hex, and one in upper case fails.
        var expected = Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(key), request.Body));
        return CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(expected), Encoding.UTF8.GetBytes(request.Header("Signature") ?? ""));
    }

    /// <param name="SignatureKeys">By the id of the game.</param>
    sealed record Rules([JsonProperty("signature_keys")] Dictionary<string, string> SignatureKeys, string[] Regulated, JObject Treatments);
}
