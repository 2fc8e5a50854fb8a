using Engine;

namespace KestRune.LiveOps;

/// <summary>The game has just been opened.</summary>
public sealed class AppOpenTrigger : BaseTrigger
{
    public AppOpenTrigger()
        : base("app_open", hasArguments: true) => Set("ts", (int)RunningGame.Current.Clock.Now.ToUnixTimeSeconds());
}
