namespace Backend;

/// <summary>Whether the game has confirmed that it took a reward.</summary>
public enum RewardStatus
{
    Unconsumed,
    Consumed,
}
