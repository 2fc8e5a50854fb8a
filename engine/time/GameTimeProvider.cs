/*
 * Answers time queries from the clock of the game that is current at the call, whereas a timer
 * keeps the clock it was created with. A timer is an async loop over that clock's delays, ended by
 * cancelling its token.
 */
namespace Engine;

/// <summary>The running game's clock as a <see cref="TimeProvider"/>, so that tests can run the server on it.</summary>
public sealed class GameTimeProvider : TimeProvider
{
    /// <summary>
    /// GetTimestamp counts in these ticks, so the two must change together.
    /// </summary>
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.CreateCustomTimeZone("Game", RunningGame.Current.Clock.Now.Offset, null, null);

    public override DateTimeOffset GetUtcNow() => RunningGame.Current.Clock.UtcNow;

    public override long GetTimestamp() => RunningGame.Current.Clock.SinceStart.Ticks;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new GameTimer(RunningGame.Current.Clock, () => callback(state));
        timer.Change(dueTime, period);
        return timer;
    }

    sealed class GameTimer(GameClock clock, Action callback) : ITimer
    {
        CancellationTokenSource? running;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            // Without this the earlier loop would go on beside the new one.
            Dispose();
            if (dueTime == Timeout.InfiniteTimeSpan) return true;
            running = new CancellationTokenSource();
            // Forget swallows the cancellation; a callback that throws is logged and ends the
            // loop.
            Run(dueTime, period, running.Token).Forget();
            return true;
        }

        public void Dispose() => running?.Cancel();

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }

        async Task Run(TimeSpan dueTime, TimeSpan period, CancellationToken stop)
        {
            await clock.Delay(dueTime, stop);
            callback();
            // An infinite period is -1 ms, so like zero it gives a single call.
            while (period > TimeSpan.Zero)
            {
                await clock.Delay(period, stop);
                callback();
            }
        }
    }
}
