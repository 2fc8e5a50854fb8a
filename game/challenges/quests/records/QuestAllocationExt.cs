using Engine;

namespace Blackjack;

/// <summary>The start and end of an allocation in the player's time zone. They are instants, so daylight saving does not move them.</summary>
public static class QuestAllocationExt
{
    static DateTimeOffset Now => RunningGame.Current.Clock.Now;

    public static DateTimeOffset StartsAt(QuestAllocation allocation) => Local(allocation.StartsAt);

    public static DateTimeOffset EndsAt(QuestAllocation allocation) => Local(allocation.EndsAt);

    public static bool AllocationExpired(this QuestAllocation allocation) => Now >= EndsAt(allocation);

    public static bool MayBegin(this QuestAllocation allocation) => StartsAt(allocation) <= Now && Now <= EndsAt(allocation);

    static DateTimeOffset Local(long seconds) => DateTimeOffset.FromUnixTimeSeconds(seconds).ToOffset(Now.Offset);
}
