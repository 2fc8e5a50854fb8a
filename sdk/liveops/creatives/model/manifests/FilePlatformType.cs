using System.Runtime.Serialization;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace KestRune.LiveOps;

/// <summary>The systems that templates are built for.</summary>
[JsonConverter(typeof(StringEnumConverter))]
public enum FilePlatformType
{
    [EnumMember(Value = "android")]
    Android,

    [EnumMember(Value = "ios")]
    IOS,
}
