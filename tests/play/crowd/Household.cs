using Backend;
using Blackjack;
using Engine;
using Platform;

namespace Tests.Play;

/// <summary>What outlasts one start of a player's game: its folders, the calendar, and a server that comes and goes.</summary>
sealed class Household : ServedGame
{
    const string ServerAddress = "http://localhost:47800";

    readonly int seed;
    int starts;
    double? lastTrouble;

    public Household(int seed, DateTimeOffset firstDay)
    {
        this.seed = seed;
        Server.Received += _ => Disturb();
        Begin(firstDay);
    }

    public RunningGame Game => Headless.Game;

    /// <summary>What happens to every request; none while all is well.</summary>
    public Trouble? Trouble { get; set; }

    /// <summary>Counts only time in which the game ran.</summary>
    public bool HadTroubleWithin(TimeSpan time) => Trouble != null || Game.Clock.GameSeconds - lastTrouble < time.TotalSeconds;

    /// <param name="killed">The game gets no time to put its things away.</param>
    public void Restart(bool killed, TimeSpan after)
    {
        var then = Game.Clock.Now + after;
        if (killed) Kill();
        else Headless.Dispose();
        lastTrouble = null;
        Begin(then);
    }

    void Disturb()
    {
        if (Trouble == null) return;
        Server.Disturb(path: "", Trouble);
        lastTrouble = Game.Clock.GameSeconds;
    }

    void Begin(DateTimeOffset at)
    {
        Open(setup => setup with
        {
            Arguments = ["--gsurl", ServerAddress, OwnServer.Host.Argument, ServerAddress, "--notifications_allowed"],
            StartTime = at,
            Seed = (seed * 1000) + starts++,
        });

        // Nobody so restless sits through a video of the usual length.
        AdMarket.Length.Value = 1;
        Headless.FrameTime = TimeSpan.FromSeconds(0.1);
        GameStart.Begin(Game);
    }
}
