using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Offers that are bought one after the other; after the last comes the first again.</summary>
[Documentation(DocumentationSection.SequentialOffers)]
public sealed class SequentialOffersLayoutValue
{
    /// <summary>How many have been bought.</summary>
    [JsonProperty("current_position")]
    public uint CurrentOfferPosition { get; set; }

    [JsonProperty("products", NullValueHandling = NullValueHandling.Ignore)]
    public OfferContainerLayoutValue[] Offers
    {
        get;
        private set => field = value.Contains(null) ? throw new JsonSerializationException("An offer is missing from a sequence.") : value;
    } = [];
}
