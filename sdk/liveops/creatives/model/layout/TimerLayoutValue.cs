using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The moment that a timer counts down to.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class TimerLayoutValue
{
    /// <summary>In UTC; DateTime.MinValue when the server named none.</summary>
    public DateTime TimeStamp => TimeStampUnix is { } seconds ? DateTime.UnixEpoch.AddSeconds(seconds) : DateTime.MinValue;

    [JsonProperty("timer")]
    long? TimeStampUnix { get; set; }
}
