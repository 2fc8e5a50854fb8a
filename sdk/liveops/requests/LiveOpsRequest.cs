/*
 * Holds the fields that calls to the live-ops server share, under the JSON names they are sent
 * with. LiveOpsRequestBuilder fills all of them but Triggers, and OpenChestRequest inherits them
 * and adds its chests.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The envelope of every call: who asks, from where, and what is new about them.</summary>
public class LiveOpsRequest
{
    [JsonProperty("app_id")]
    public string? AppId { get; set; }

    [JsonProperty("install_id")]
    public string? InstallId { get; set; }

    /// <summary>
    /// The names differ here: UserId is sent as account_id.
    /// </summary>
    [JsonProperty("account_id")]
    public string? UserId { get; set; }

    [JsonProperty("app_version")]
    public string? AppVersion { get; set; }

    /// <summary>
    /// Cannot be null: until a builder sets it, it is Android, the enum's zero.
    /// </summary>
    [JsonProperty("platform")]
    public Platform Platform { get; set; }

    [JsonProperty("sdk_version")]
    public string? LiveOpsVersion { get; set; }

    /// <summary>
    /// Starts as an empty list, so code that adds to it needs no null check.
    /// </summary>
    [JsonProperty("attributes")]
    public List<Attribute> Attributes { get; set; } = [];

    /// <summary>Only the campaigns call has them.</summary>
    [JsonProperty("triggers")]
    public List<Trigger>? Triggers { get; set; }

    [JsonProperty("language_code")]
    public string? LanguageCode { get; set; }

    [JsonProperty("utc_offset")]
    public string? UtcOffset { get; set; }

    [JsonProperty("idfv")]
    public string? Idfv { get; set; }

    /// <summary>A fact about the player.</summary>
    public sealed record Attribute(
        [property: JsonProperty("key")] string Key,
        [property: JsonProperty("arguments")] Attribute.AttributeArguments Arguments)
    {
        /// <summary>
        /// Puts the value one level down, so a level of 5 becomes
        /// {"key":"level","arguments":{"value":5}}.
        /// </summary>
        public sealed record AttributeArguments([property: JsonProperty("value")] object? Value);
    }

    /// <summary>Something that has happened.</summary>
    public sealed record Trigger(
        [property: JsonProperty("key")] string Key,
        [property: JsonProperty("arguments")] Dictionary<string, object?>? Arguments);
}
