using Engine;

namespace Kestrune.Time;

/// <summary>The clock of code that measures time, so that it can be given another one.</summary>
public abstract class TimeProvider
{
    static readonly SystemTimeProvider system = new();

    /// <summary>The game's own clock.</summary>
    public static TimeProvider System => system;

    public virtual TimeZoneInfo? LocalTimeZone => TimeZoneInfo.Local;

    public virtual DateTimeOffset GetUtcNow() => new(RunningGame.Current.Clock.UtcNow);

    public DateTimeOffset GetLocalNow()
    {
        var now = GetUtcNow();
        var zone = LocalTimeZone ?? throw new InvalidOperationException("The operation cannot be performed when TimeProvider.LocalTimeZone is null.");
        var offset = zone.GetUtcOffset(now);
        if (offset == TimeSpan.Zero) return now;
        var ticks = Math.Clamp(now.UtcTicks + offset.Ticks, DateTime.MinValue.Ticks, DateTime.MaxValue.Ticks);
        return new DateTimeOffset(ticks, offset);
    }
}
