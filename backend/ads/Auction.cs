using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Sells the place for one interstitial to the one bidder that the game names. No money changes hands.</summary>
public sealed class Auction
{
    internal Auction(Endpoints endpoints) => endpoints.Post("/qvm/auction", (_, body) => Hold(body));

    /// <summary>What a bidder offers for a thousand ads, whatever the floor; without one it makes no bid.</summary>
    public float? Price { get; set; } = 14;

    static string? TokenOf(JProperty bidder) => bidder.Name switch
    {
        "facebook" => (string?)bidder.Value.SelectToken("user.buyeruid"),
        "vungle" => (string?)bidder.Value.SelectToken("imp[0].ext.vungle.bid_token"),
        _ => throw new ArgumentException("There is no such bidder"),
    };

    ServerAnswer Hold(JObject request)
    {
        if ((request["bidder_data"] as JObject)?.Properties().ToArray() is not [{ Value: JObject offer } bidder])
        {
            throw new ArgumentException("\"bidder_data\" must name one bidder");
        }

        if (string.IsNullOrEmpty(TokenOf(bidder))) return ServerAnswer.Refusal(Endpoints.TokenIsEmpty, "The bidding token is empty");
        var id = (string?)offer["id"];
        var bid = new
        {
            name = bidder.Name,
            price = Price,
            cur = "USD",
            is_bidder = true,
            adunit_id = (string?)offer.SelectToken("imp[0].tagid"),
            sdk_rendering_data = new { bid_payload = $"won-by-{bidder.Name}" },
        };
        return ServerAnswer.Json(new { auction_id = id, notification_data = "", bids = Price == null ? [] : new[] { bid } });
    }
}
