using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A popup as the server describes it: the bundle with its template, and the values to fill that with.</summary>
[JsonObject(MemberSerialization.OptIn)]
[StandsForItself]
public sealed class CreativeModel
{
    [JsonProperty("id")]
    public int Id { get; set; }

    [JsonProperty("variant_id")]
    public uint VariantId { get; set; }

    [JsonProperty("config_ref")]
    public string? ConfigRef { get; set; }

    /// <summary>The name of the template in the bundle.</summary>
    [JsonProperty("internal_name")]
    public string? InternalName { get; set; }

    [JsonProperty("type")]
    public ManifestCreativeType CreativeType { get; set; }

    [JsonProperty("file")]
    public DownloadFileModel? DownloadFileModel { get; set; }

    [JsonProperty("layout", ItemConverterType = typeof(ElementLayoutConverter))]
    public IElementLayout[]? Layout { get; set; }

    /// <summary>What the store must know to sell the plain offers; those of a sequence or a piggy bank are not among them.</summary>
    public string[]? StoreProductIds { get; set; }

    /// <summary>The elements that have a value of this kind, in order.</summary>
    public IEnumerable<ElementLayout<T>> Elements<T>() => Layout?.OfType<ElementLayout<T>>().Where(element => element.Value != null) ?? [];

    [OnDeserialized]
    void OnDeserialized(StreamingContext context)
    {
        if (Layout == null) return;
        Layout = [.. Layout.OfType<IElementLayout>()];
        StoreProductIds = ShopItem.StoreProductIdsOf(Elements<OfferContainerLayoutValue>().Select(element => element.Value));
    }
}
