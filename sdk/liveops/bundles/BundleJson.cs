using System.Text;
using Kestrune.LiveOps.AssetBundleDownloading;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Reads downloaded JSON strictly: a member that the record does not have is an error, and no text ever names a type.</summary>
static class BundleJson
{
    static readonly JsonSerializerSettings Strict = new()
    {
        MissingMemberHandling = MissingMemberHandling.Error,
        MetadataPropertyHandling = MetadataPropertyHandling.Ignore,
        NullValueHandling = NullValueHandling.Ignore,
        DateParseHandling = DateParseHandling.None,
        MaxDepth = 64,
    };

    public static T Read<T>(AssetBundleRequest request)
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(Encoding.UTF8.GetString(request.Content).TrimStart('\uFEFF'), Strict)
                ?? throw new JsonException("It is empty.");
        }
        catch (Exception error) when (error is JsonException or FormatException or OverflowException or InvalidCastException)
        {
            throw new BundleException(request.Url, error.Message);
        }
    }
}
