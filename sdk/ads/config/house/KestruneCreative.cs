/*
 * Filled by Newtonsoft from one entry of the creatives list; an id or address that is left out
 * stays null, and a number stays 0.
 */
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>One of the maker's own videos.</summary>
public sealed class KestruneCreative
{
    [JsonProperty("id")]
    public string? Id { get; set; }

    [JsonProperty("video_url")]
    public string? VideoUrl { get; set; }

    [JsonProperty("redirect_url")]
    public string? RedirectUrl { get; set; }

    [JsonProperty("probability")]
    public float Probability { get; set; }

    [JsonProperty("close_button_delay_time")]
    public float CloseButtonDelayTime { get; set; }
}
