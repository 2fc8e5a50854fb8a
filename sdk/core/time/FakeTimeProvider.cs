/*
 * Holds an instant that changes only through its own methods, and feeds it to the inherited
 * GetLocalNow, whose reads therefore advance the clock as well.
 */
using System.Globalization;

namespace Kestrune.Time;

/// <summary>A clock that somebody moves by hand.</summary>
public sealed class FakeTimeProvider(DateTimeOffset start) : TimeProvider
{
    DateTimeOffset now = start;
    TimeZoneInfo localTimeZone = TimeZoneInfo.Utc;

    public FakeTimeProvider()
        : this(new DateTimeOffset(2000, 1, 1, 0, 0, 0, TimeSpan.Zero))
    {
    }

    public DateTimeOffset Start { get; } = start;

    /// <summary>How far the clock moves by itself after each read.</summary>
    public TimeSpan AutoAdvanceAmount { get; set; }

    public override TimeZoneInfo LocalTimeZone => localTimeZone;

    public override DateTimeOffset GetUtcNow()
    {
        // The caller gets the time before the step: from 12:00 with an AutoAdvanceAmount of one
        // minute, two reads give 12:00 and 12:01.
        var seen = now;
        now += AutoAdvanceAmount;
        return seen;
    }

    public void SetUtcNow(DateTimeOffset value)
    {
        // Setting the present instant again is allowed; an earlier one throws and leaves the clock
        // as it was.
        if (value < now)
        {
            var problem = string.Create(CultureInfo.InvariantCulture, $"Cannot go back in time. Current time is {now}.");
            throw new ArgumentOutOfRangeException(nameof(value), problem);
        }

        now = value;
    }

    public void Advance(TimeSpan delta) => now += delta;

    public void SetLocalTimeZone(TimeZoneInfo zone) => localTimeZone = zone;
}
