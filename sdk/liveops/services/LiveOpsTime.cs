using Engine;

namespace KestRune.LiveOps;

/// <summary>The game's clock, in UTC.</summary>
public sealed class LiveOpsTime : ITime
{
    public DateTime GetNowDataTime() => RunningGame.Current.Clock.UtcNow;
}
