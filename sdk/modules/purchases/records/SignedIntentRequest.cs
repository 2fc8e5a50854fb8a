using Newtonsoft.Json;

namespace KestRune.IAP;

/// <summary>Announces the purchase of something that the live-ops server has offered.</summary>
public sealed class SignedIntentRequest : IntentRequest
{
    [JsonProperty("intent_jwt")]
    public string? IntentJWT { get; set; }

    [JsonProperty("config_ref")]
    public string? ConfigRef { get; set; }
}
