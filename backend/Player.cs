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
}
