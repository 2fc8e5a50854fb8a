using Newtonsoft.Json;

namespace KestRune.Analytics;

/// <summary>Whether this build lets Firebase collect from installs that did not come from the Play Store.</summary>
public sealed class FirebaseAnalyticsConfig
{
    [JsonProperty("delayFirebaseUntilInstallSourceConfirmed")]
    public bool DelayFirebaseUntilInstallSourceConfirmed { get; init; }

    [JsonProperty("enableFirebaseForNonPlayStoreUsers")]
    public bool EnableFirebaseForNonPlayStoreUsers { get; init; } = true;
}
