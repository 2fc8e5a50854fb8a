using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Asks what is inside chests that the player has earned.</summary>
public sealed class OpenChestRequest : LiveOpsRequest
{
    [JsonProperty("chests", Order = 1)]
    public ChestRequestModel[] Chests { get; set; } = [];
}
