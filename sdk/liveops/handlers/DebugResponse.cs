using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Lets the server redirect a tester to another server.</summary>
public sealed class DebugResponse
{
    [JsonProperty("base_host_override")]
    public string? BaseHostOverride { get; set; }
}
