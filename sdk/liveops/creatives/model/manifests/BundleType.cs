/*
 * Goes through JSON as the EnumMember strings, so those, not the member names, must stay stable.
 */
using System.Runtime.Serialization;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace KestRune.LiveOps;

/// <summary>How a template was packed.</summary>
[JsonConverter(typeof(StringEnumConverter))]
public enum BundleType
{
    [EnumMember(Value = "asset_bundle")]
    AssetBundle,

    [EnumMember(Value = "addressable")]
    Addressable,
}
