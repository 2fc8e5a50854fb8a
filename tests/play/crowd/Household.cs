using Backend;
using Blackjack;
using Engine;
using Platform;

namespace Tests.Play;

/// <summary>What outlasts one start of a player's game: its folders, the calendar, and a server that comes and goes.</summary>
sealed class Household : ServedGame
{
    readonly int seed;
    double? lastTrouble;

    public Household(int seed, DateTimeOffset firstDay)
    {
        this.seed = seed;
        Server.Received += _ => Disturb();
        NextStart = firstDay;
        Begin();
    }

    public RunningGame Game => Headless.Game;

    /// <summary>What happens to every request; null while all is well.</summary>
    public Trouble? Trouble { get; set; }

    /// <summary>Counts only time in which the game ran.</summary>
    public bool HadTroubleWithin(TimeSpan time) => Trouble != null || Game.Clock.GameSeconds - lastTrouble < time.TotalSeconds;

    /// <param name="killed">The game gets no chance to save.</param>
    public void Restart(bool killed, TimeSpan after)
    {
        if (killed) Kill(after);
        else Quit(after);
        lastTrouble = null;
        Begin();
    }

    void Disturb()
    {
        if (Trouble == null) return;
        Server.Disturb(path: "", Trouble);
        lastTrouble = Game.Clock.GameSeconds;
    }

    void Begin()
    {
        Open(setup => setup with
        {
            Arguments = [.. OwnServerArguments, "--notifications_allowed"],
            Seed = (seed * 1000) + setup.Seed - 1,
        });

        // Nobody so restless sits through a video of the usual length.
        AdMarket.Length.Value = 1;
        Headless.FrameTime = TimeSpan.FromSeconds(0.1);
        GameStart.Begin(Game);
    }
}
