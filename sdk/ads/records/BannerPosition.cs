using System.Runtime.Serialization;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Kestrune.Ads;

/// <summary>The edge at which a banner lies. A configuration that names none gives 0, which providers take for the bottom.</summary>
[JsonConverter(typeof(StringEnumConverter))]
public enum BannerPosition
{
    [EnumMember(Value = "top")]
    Top = 1,

    [EnumMember(Value = "bottom")]
    Bottom = 2,
}
