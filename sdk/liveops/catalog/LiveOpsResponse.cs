using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>An answer that brings the catalogue.</summary>
public class LiveOpsResponse
{
    [JsonProperty("catalog")]
    public virtual Shop? Shop { get; set; }
}
