using System.Diagnostics;

namespace Engine;

/// <summary>
/// Measures how long work takes within a frame, while the game's clock stands still. On a stepped clock it counts only stepped time, so
/// that two runs are the same.
/// </summary>
public readonly struct WorkTimer
{
    readonly TimeSpan start;

    WorkTimer(TimeSpan start) => this.start = start;

    public TimeSpan Elapsed => Now - start;

    static TimeSpan Now => RunningGame.Current.Stepped ? RunningGame.Current.Clock.SinceStart : Stopwatch.GetElapsedTime(0);

    public static WorkTimer Start() => new(Now);
}
