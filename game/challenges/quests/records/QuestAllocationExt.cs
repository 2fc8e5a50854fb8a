using Engine;

namespace Blackjack;

/// <summary>The time of an allocation in the player's zone. They are instants, so a change of the clocks does not move them.</summary>
public static class QuestAllocationExt
{
    static DateTimeOffset Now => RunningGame.Current.Clock.Now;

    public static DateTimeOffset StartsAt(QuestAllocation allocation) => Local(allocation.StartsAt);

    public static DateTimeOffset EndsAt(QuestAllocation allocation) => Local(allocation.EndsAt);

    public static bool AllocationExpired(this QuestAllocation allocation) => Now >= EndsAt(allocation);

    public static bool MayBegin(this QuestAllocation allocation) => StartsAt(allocation) <= Now && Now <= EndsAt(allocation);

    static DateTimeOffset Local(long seconds) => DateTimeOffset.FromUnixTimeSeconds(seconds).ToOffset(Now.Offset);
}
