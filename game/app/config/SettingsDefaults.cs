/*
 * Holds one flag per player setting, read by Newtonsoft.Json under keys that start with
 * "settings_defaults_"; a key that the JSON lacks leaves its flag false, so a default of true has
 * to be configured explicitly.
 */
using Newtonsoft.Json;

namespace Blackjack;

/// <summary>The settings of a player who has not changed any.</summary>
public sealed class SettingsDefaults
{
    [JsonProperty("settings_defaults_sound")]
    public bool Sound { get; set; }

    [JsonProperty("settings_defaults_music")]
    public bool Music { get; set; }

    [JsonProperty("settings_defaults_ambient_noise")]
    public bool Ambience { get; set; }

    [JsonProperty("settings_defaults_insurance")]
    public bool Insurance { get; set; }

    [JsonProperty("settings_defaults_auto_hints")]
    public bool AutoHints { get; set; }

    [JsonProperty("settings_defaults_dealer_hits_on_soft_17")]
    public bool DealerHitsOnSoft17 { get; set; }
}
