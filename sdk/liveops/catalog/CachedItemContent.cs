using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Content, with what the player gets when it cannot be given.</summary>
public sealed class CachedItemContent : ItemContent
{
    [JsonProperty("backup", Order = 1)]
    public ItemContent[]? Backup { get; set; }
}
