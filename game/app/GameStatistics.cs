using Kestrune.Logging;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Counts rounds. Only the total outlives the run; it belongs to the player.</summary>
public sealed class GameStatistics : SceneSingleton<GameStatistics>
{
    DateTime lastPauseTime;

    public static int TotalGameCount
    {
        get => GameHost.Current.PlayerProfile!.TotalGameCount;
        set => GameHost.Current.PlayerProfile!.TotalGameCount = value;
    }

    public int SessionGameCount { get; set; }

    public int TodayGameCount { get; set; }

    // Whoever plays past midnight without a pause is still at the same evening's table.
    protected override void OnPaused(bool paused)
    {
        if (paused)
        {
            lastPauseTime = Game.Clock.LocalNow;
        }
        else if (lastPauseTime.Date != Game.Clock.LocalNow.Date)
        {
            Log.Info("[BJ-GAMEPLAY] Calendar date was changed. Resetting the number of deals.");
            TodayGameCount = 0;
        }
    }
}
