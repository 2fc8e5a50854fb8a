using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The side on which an icon stands.</summary>
[JsonConverter(typeof(LenientEnumConverter))]
public enum LobbyPosition
{
    None,

    [EnumMember(Value = "right")]
    Right,

    [EnumMember(Value = "left")]
    Left,
}
