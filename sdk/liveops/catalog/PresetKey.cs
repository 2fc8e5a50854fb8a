using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The kinds of sale across a whole catalogue.</summary>
[JsonConverter(typeof(LenientEnumConverter))]
public enum PresetKey
{
    None,

    [EnumMember(Value = "more_value")]
    MoreValue,

    [EnumMember(Value = "discounted")]
    Discounted,
}
