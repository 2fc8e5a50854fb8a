namespace Backend;

public enum RewardStatus
{
    Unconsumed,
    Consumed,
}
