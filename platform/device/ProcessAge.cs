using System.Diagnostics;
using Engine;

namespace Platform;

/// <summary>How long ago the system started the game: longer than the game's own clock knows of.</summary>
public static class ProcessAge
{
    public static readonly Answer<long> Milliseconds = new("process_age", "milliseconds since the program began; the true time", Ask);

    static long Ask()
    {
        var game = RunningGame.Current;
        return (long)(BeforeTheGame(game) + game.Clock.SinceStart).TotalMilliseconds;
    }

    static TimeSpan BeforeTheGame(RunningGame game)
    {
        if (game.Stepped) return TimeSpan.Zero;
        using var process = Process.GetCurrentProcess();
        return game.Clock.StartedAt - process.StartTime;
    }
}
