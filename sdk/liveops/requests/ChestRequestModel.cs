using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One chest to open.</summary>
public sealed class ChestRequestModel
{
    /// <summary>The server's proof that the chest was earned. It never goes into a log.</summary>
    [JsonProperty("chest_jwt")]
    public string? ChestJwt { get; set; }

    [JsonProperty("earned_at")]
    public ulong EarnedAt { get; set; }
}
