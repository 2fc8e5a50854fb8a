using Newtonsoft.Json;

namespace Kestrune.Popups;

/// <summary>Which popups there are, in their order, and when each may come.</summary>
public sealed class PopupTriggerConfig
{
    [JsonProperty("order")]
    public List<string?>? Order { get; set; }

    [JsonProperty("triggers")]
    public Dictionary<string, PopupTrigger>? PopupTriggers { get; set; }

    /// <summary>Any of its conditions is enough.</summary>
    public sealed class PopupTrigger
    {
        [JsonProperty("conditions")]
        public Condition?[]? Conditions { get; set; }

        /// <summary>Is met at exactly these counts.</summary>
        public sealed class Condition
        {
            [JsonProperty("app_starts", NullValueHandling = NullValueHandling.Ignore)]
            public List<int> AppStart { get; set; } = [];

            [JsonProperty("game_starts", NullValueHandling = NullValueHandling.Ignore)]
            public List<int> GameStart { get; set; } = [];
        }
    }
}
