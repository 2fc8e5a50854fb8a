namespace Platform;

/// <summary>The ways in which the store can end a purchase.</summary>
public enum StoreChoice
{
    Buy,
    Cancel,
    Decline,

    /// <summary>The payment goes through by the next start of the game.</summary>
    Pending,

    /// <summary>The game never hears of it again.</summary>
    Silence,
}
