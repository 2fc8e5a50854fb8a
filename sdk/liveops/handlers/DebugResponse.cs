using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Lets the server send a tester on to another one.</summary>
public sealed class DebugResponse
{
    [JsonProperty("base_host_override")]
    public string? BaseHostOverride { get; set; }
}
