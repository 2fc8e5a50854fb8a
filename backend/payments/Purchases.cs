using Newtonsoft.Json;

namespace Backend;

/// <summary>What one player has bought and has set out to buy. It cannot grow beyond the number of products.</summary>
public sealed class Purchases
{
    /// <summary>How often each product was bought.</summary>
    public Dictionary<long, int> Bought { get; init; } = [];

    /// <summary>
    /// The last accepted intent for each of the store's products. It stays when it is revoked, since a store may take the
    /// money days after the game has stopped waiting.
    /// </summary>
    public Dictionary<string, Intent> Unpaid { get; init; } = [];

    /// <summary>
    /// The store's product of the purchase under way; no other may begin meanwhile. It is not saved: the server ends with the
    /// game, and a game closed at the store's dialog would have its next purchase refused.
    /// </summary>
    [JsonIgnore]
    public string? Open { get; set; }

    public int NextNumberOf(long productId) => Bought.GetValueOrDefault(productId) + 1;
}
