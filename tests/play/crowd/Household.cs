using Backend;
using Blackjack;
using Engine;
using Platform;
using Tests.Files;

namespace Tests.Play;

/// <summary>What outlasts one start of a player's game: its folders, the calendar, and a server that comes and goes.</summary>
sealed class Household : IDisposable
{
    const string ServerAddress = "http://localhost:47800";

    readonly GameHome home = new();
    readonly int seed;
    int starts;
    double? lastTrouble;

    public Household(int seed, DateTimeOffset firstDay)
    {
        this.seed = seed;
        Server.Received += _ => Disturb();
        Headless = Open(firstDay);
    }

    public LocalServer Server { get; } = new(time: new GameTimeProvider());

    public HeadlessGame Headless { get; private set; }

    public RunningGame Game => Headless.Game;

    /// <summary>What happens to every request; none while all is well.</summary>
    public Trouble? Trouble { get; set; }

    /// <summary>Counts only time in which the game ran.</summary>
    public bool HadTroubleWithin(TimeSpan time) => Trouble != null || Game.Clock.GameSeconds - lastTrouble < time.TotalSeconds;

    /// <param name="killed">The game gets no time to put its things away.</param>
    public void Restart(bool killed, TimeSpan after)
    {
        var then = Game.Clock.Now + after;
        if (killed) home.Kill(Headless);
        else Headless.Dispose();
        lastTrouble = null;
        Headless = Open(then);
    }

    public void Dispose()
    {
        Headless.Dispose();
        home.Dispose();
    }

    void Disturb()
    {
        if (Trouble == null) return;
        Server.Disturb(path: "", Trouble);
        lastTrouble = Game.Clock.GameSeconds;
    }

    HeadlessGame Open(DateTimeOffset at)
    {
        var opened = HeadlessGame.Start(setup => home.Around(setup) with
        {
            Arguments = ["--gsurl", ServerAddress, OwnServer.Host.Argument, ServerAddress, "--notifications_allowed"],
            WebHandler = new ServerInProcess(Server),
            StartTime = at,
            Seed = (seed * 1000) + starts++,
        });

        // Nobody so restless sits through a video of the usual length.
        AdMarket.Length.Value = 1;
        opened.FrameTime = TimeSpan.FromSeconds(0.1);
        GameStart.Begin(opened.Game);
        return opened;
    }
}
