using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>An icon that stays for a while, the popup that it opens, and perhaps a form of that for the shop.</summary>
[JsonObject(MemberSerialization.OptIn)]
[StandsForItself]
public sealed class LastingCreativeModel
{
    [JsonProperty("id")]
    public uint Id { get; set; }

    [JsonProperty("variant_id")]
    public uint VariantId { get; set; }

    [JsonProperty("config_ref")]
    public string? ConfigRef { get; set; }

    [JsonProperty("lobby_position")]
    public LobbyPosition LobbyPosition { get; set; }

    [JsonProperty("creative", Required = Required.Always)]
    public CreativeModel CreativeModel { get; set; } = null!;

    [JsonProperty("icon", Required = Required.Always)]
    public CreativeModel IconCreativeModel { get; set; } = null!;

    [JsonProperty("shop_creative")]
    public CreativeModel? ShopCreativeModel { get; set; }

    public DateTime? ValidTo => ValidToSeconds is { } seconds ? DateTime.UnixEpoch.AddSeconds(seconds) : null;

    /// <summary>In the order in which they are fetched.</summary>
    internal IEnumerable<CreativeModel> Creatives => new[] { IconCreativeModel, CreativeModel, ShopCreativeModel }.OfType<CreativeModel>();

    [JsonProperty("valid_to")]
    uint? ValidToSeconds { get; set; }
}
