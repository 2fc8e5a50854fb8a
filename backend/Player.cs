namespace Backend;

/// <summary>What the server knows of one install of the game.</summary>
public sealed class Player
{
    public required string InstallId { get; init; }

    /// <summary>The name under which the player may be known to others.</summary>
    public required string PublicId { get; init; }

    public string Token { get; set; } = "";

    public List<GrantedReward> Rewards { get; init; } = [];

    public Purchases Purchases { get; init; } = new();

    internal static bool IsWhole(Player player) =>
        player is { InstallId: not null, PublicId: not null, Token: not null, Rewards: not null, Purchases: { Bought: not null, Unpaid: not null } }
        && player.Rewards.TrueForAll(static granted => granted is { Reward.Type: not null })
        && player.Purchases.Unpaid.Values.All(static intent => intent is { StoreProductId: not null });
}
