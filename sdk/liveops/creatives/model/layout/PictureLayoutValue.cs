using Engine;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Where a picture is, and the picture once it has been fetched.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class PictureLayoutValue
{
    [JsonProperty("url")]
    public string? Url { get; set; }

    public Texture? PictureTexture { get; set; }

    /// <summary>How many creatives show it: every load of the lasting ones makes new creatives from the same models.</summary>
    internal int Holders { get; set; }
}
