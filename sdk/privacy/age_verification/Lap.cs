using Engine;

namespace Kestrune.AgeVerification;

/// <summary>The time since something began, which setting the system's clock does not change.</summary>
readonly record struct Lap(TimeSpan Began)
{
    public long Milliseconds => (long)(RunningGame.Current.Clock.SinceStart - Began).TotalMilliseconds;

    public static Lap Start() => new(RunningGame.Current.Clock.SinceStart);
}
