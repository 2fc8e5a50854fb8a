/*
 * Goes into JSON as the EnumMember strings, so a member can be renamed without changing what is
 * sent.
 */
using System.Runtime.Serialization;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace KestRune.LiveOps;

/// <summary>The systems that the server tells apart.</summary>
[JsonConverter(typeof(StringEnumConverter))]
public enum Platform
{
    [EnumMember(Value = "android")]
    Android,

    [EnumMember(Value = "ios")]
    Ios,

    [EnumMember(Value = "other")]
    Other,
}
