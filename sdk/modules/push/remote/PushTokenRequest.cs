/*
 * Forms the body of the request that PlatformPushNotificationsProxy posts; the attributes fix the
 * JSON names, so renaming a property does not change them.
 */
using KestRune.Network;
using Newtonsoft.Json;

namespace Kestrune.PushNotifications;

/// <summary>What the token service is told.</summary>
public sealed class PushTokenRequest : RequestMessage
{
    [JsonProperty("app_id")]
    public string? AppId { get; set; }

    [JsonProperty("install_id")]
    public string? InstallId { get; set; }

    /// <summary>
    /// Null after a refusal, which withdraws the token.
    /// </summary>
    [JsonProperty("push_token")]
    public string? PushToken { get; set; }

    /// <summary>
    /// The name of the PermissionStatus value, such as "Authorized", not its number.
    /// </summary>
    [JsonProperty("permission_level")]
    public string? PermissionLevel { get; set; }

    [JsonProperty("os")]
    public string? Os { get; set; }

    [JsonProperty("build_variant")]
    public string? BuildVariant { get; set; }
}
