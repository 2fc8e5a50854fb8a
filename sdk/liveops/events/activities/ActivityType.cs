/*
 * Names the kinds of activity and their texts in JSON.
 */
using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The kinds of activity.</summary>
[JsonConverter(typeof(LenientEnumConverter))]
public enum ActivityType
{
    /// <summary>
    /// Has the value 0, so an activity without a type gets it.
    /// </summary>
    None,

    [EnumMember(Value = "collection")]
    Collection,

    [EnumMember(Value = "objective")]
    Objective,

    [EnumMember(Value = "race")]
    Race,

    [EnumMember(Value = "client_leaderboard")]
    Leaderboard,
}
