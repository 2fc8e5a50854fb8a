using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>The size and the density of the screen, as an init call reports them.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class ScreenInfo
{
    [JsonProperty("width")]
    public int Width { get; set; }

    [JsonProperty("height")]
    public int Height { get; set; }

    [JsonProperty("dpi")]
    public float Dpi { get; set; }
}
