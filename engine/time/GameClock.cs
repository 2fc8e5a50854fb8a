namespace Engine;

/// <summary>
/// The one clock. It is read once a frame, so everything in a frame happens at the same time; a test steps it by hand and
/// plays an hour in seconds.
/// </summary>
public sealed class GameClock
{
    /// <summary>Frame times are fractions: without this allowance ten frames would sometimes be a little less than their time.</summary>
    internal const double Allowance = 1e-4;

    static readonly TimeSpan DelayAllowance = TimeSpan.FromSeconds(Allowance);

    readonly PriorityQueue<Delayed, (TimeSpan Due, long Order)> delays = new();
    readonly List<(Delayed Delayed, (TimeSpan Due, long Order) Due)> tooYoung = [];
    long delayCount;

    public GameClock(DateTimeOffset start)
    {
        StartedAt = start;
        Now = start;
    }

    public DateTimeOffset StartedAt { get; }

    /// <summary>The time of the frame, in the player's time zone.</summary>
    public DateTimeOffset Now { get; private set; }

    public DateTime UtcNow => Now.UtcDateTime;

    public DateTime LocalNow => Now.DateTime;

    /// <summary>Real time since the game started; it goes on while the game is paused.</summary>
    public TimeSpan SinceStart { get; private set; }

    /// <summary>The part of <see cref="SinceStart"/> in which the game was not paused.</summary>
    public TimeSpan Awake { get; private set; }

    /// <summary>Real seconds between the last frame and this one.</summary>
    public float RealFrameSeconds { get; private set; }

    /// <summary>Seconds of game time since the last frame: scaled, and without pauses.</summary>
    public float FrameSeconds { get; private set; }

    /// <summary>The game's own time in seconds: scaled, and standing still while the game is paused.</summary>
    public double GameSeconds { get; private set; }

    /// <summary>How fast the game's own time runs; 0 stops it, real time goes on.</summary>
    public float Scale { get; set; } = 1;

    public long Frame { get; private set; }

    /// <summary>Ends in the first frame at or after its time; 0 or less ends in the next frame.</summary>
    public Task Delay(TimeSpan time, CancellationToken cancel = default)
    {
        var completion = new Completion();
        if (cancel.IsCancellationRequested)
        {
            completion.Cancel();
            return completion.Task;
        }

        var calledOff = cancel.CanBeCanceled ? cancel.Register(() => completion.Cancel()) : default;
        delays.Enqueue(new Delayed(completion, calledOff, Frame), (SinceStart + time, delayCount++));
        return completion.Task;
    }

    /// <inheritdoc cref="Delay(TimeSpan, CancellationToken)"/>
    public Task Delay(int milliseconds, CancellationToken cancel = default) => Delay(TimeSpan.FromMilliseconds(milliseconds), cancel);

    /// <summary>A delay that stands still while the game is paused, for time limits on work that needs frames.</summary>
    public async Task DelayAwake(TimeSpan time)
    {
        for (var end = Awake + time; Awake + DelayAllowance < end;) await Delay(end - Awake);
    }

    public Task NextFrame() => Delay(TimeSpan.Zero);

    internal void Advance(TimeSpan elapsed, TimeSpan gameTime)
    {
        Frame++;
        SinceStart += elapsed;
        if (gameTime > TimeSpan.Zero) Awake += elapsed;
        Now += elapsed;
        RealFrameSeconds = (float)elapsed.TotalSeconds;
        FrameSeconds = (float)gameTime.TotalSeconds * Scale;
        GameSeconds += FrameSeconds;
    }

    /// <summary>The player, or the network, may set the system's clock while the game runs.</summary>
    public void SetNow(DateTimeOffset now) => Now = now;

    internal void EndDueDelays()
    {
        while (delays.TryPeek(out var next, out var due) && due.Due <= SinceStart + DelayAllowance)
        {
            delays.Dequeue();
            if (next.Frame == Frame)
            {
                tooYoung.Add((next, due));
                continue;
            }

            next.CalledOff.Dispose();
            next.Completion.Complete();
        }

        // A delay without length that was made earlier in this frame ends in the next one.
        foreach (var (delayed, due) in tooYoung) delays.Enqueue(delayed, due);
        tooYoung.Clear();
    }

    readonly record struct Delayed(Completion Completion, CancellationTokenRegistration CalledOff, long Frame);
}
