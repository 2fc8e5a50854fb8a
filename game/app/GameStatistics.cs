using Kestrune.Logging;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Counts rounds. Only the total is saved, in the player's profile.</summary>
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

    // The day changes only at a resume, so playing past midnight still counts for the day before.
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
