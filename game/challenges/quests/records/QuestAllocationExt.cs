using System.Globalization;
using Engine;

namespace Blackjack;

/// <summary>The start and end of an allocation in the player's time zone. They are instants, so daylight saving does not move them.</summary>
public static class QuestAllocationExt
{
    static DateTimeOffset Now => RunningGame.Current.Clock.Now;

    public static DateTimeOffset StartsAt(QuestAllocation allocation) => Local(allocation.StartsAt);

    public static DateTimeOffset EndsAt(QuestAllocation allocation) => Local(allocation.EndsAt);

    public static bool AllocationExpired(this QuestAllocation allocation) => Now >= EndsAt(allocation);

    /// <summary>It is over, or has not begun: then the clock was wrong when its quests were taken up.</summary>
    public static bool IsOutOfDate(this QuestAllocation allocation) => allocation.AllocationExpired() || !allocation.MayBegin();

    /// <summary>Tells a quest from one with the same id at another time.</summary>
    public static string NameOf(this QuestAllocation allocation, QuestConfig quest) => $"{allocation.EndsAt}/{quest.Uuid}";

    /// <summary>
    /// Whether the quest was remembered by that name. After a journey west the day is longer, and its quests are handed out again with a
    /// later end. What overlaps less than half is another day's quest, for which the server uses the id again.
    /// </summary>
    public static bool Knows(this QuestAllocation allocation, QuestConfig quest, string name) =>
        name.Split('/') is [var end, var uuid]
        && uuid == quest.Uuid
        && long.TryParse(end, CultureInfo.InvariantCulture, out var endsAt)
        && Math.Abs(allocation.EndsAt - endsAt) < (allocation.EndsAt - allocation.StartsAt) / 2;

    public static bool MayBegin(this QuestAllocation allocation) => StartsAt(allocation) <= Now && Now <= EndsAt(allocation);

    static DateTimeOffset Local(long seconds) => DateTimeOffset.FromUnixTimeSeconds(seconds).ToOffset(Now.Offset);
}
