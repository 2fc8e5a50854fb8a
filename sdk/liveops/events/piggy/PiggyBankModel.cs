using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>An offer that grows as the player plays, shown by an icon and a popup.</summary>
public sealed class PiggyBankModel
{
    [JsonProperty("id")]
    public int Id { get; set; }

    [JsonProperty("config_ref")]
    public string? ConfigRef { get; set; }

    [JsonProperty("opt_in")]
    public PiggyBankOptIn? PiggyBankOptIn { get; set; }

    [JsonProperty("piggy")]
    public CreativeModel? PiggyCreativeModel { get; set; }

    [JsonProperty("icon")]
    public CreativeModel? PiggyIconCreativeModel { get; set; }

    /// <summary>The icon first.</summary>
    internal IEnumerable<CreativeModel> Creatives => new[] { PiggyIconCreativeModel, PiggyCreativeModel }.OfType<CreativeModel>();
}
