/*
 * Turns the JSON list of allowed event names into a set for quick lookup.
 */
using Newtonsoft.Json;

namespace Kestrune.Analytics;

/// <summary>The section "firebase_config" as the module reads it.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class PlatformFirebaseConfig : IFirebaseConfig
{
    HashSet<string>? eventAllowlist;

    [JsonProperty("event_allowlist")]
    public List<string>? EventAllowlistRaw { get; set; }

    /// <summary>
    /// Cached on first non-null read, so later changes to the raw list go unseen.
    /// </summary>
    public HashSet<string>? EventAllowlist => eventAllowlist ??= EventAllowlistRaw?.ToHashSet();
}
