using Backend;
using Blackjack;
using Engine;
using KestRune.UI;
using Platform;
using Tests.Files;

namespace Tests.Screens;

/// <summary>The whole game without a window, at its first table, with its own server as in a plain start.</summary>
sealed class PlayedGame : IDisposable
{
    const string ServerAddress = "http://localhost:47800";

    readonly GameHome home = new();
    readonly string[] arguments;
    int starts;

    /// <param name="prepare">Called before the first frame: the place to change what the server offers, or what was saved.</param>
    public PlayedGame(string? language = null, string[]? arguments = null, Action<PlayedGame>? prepare = null)
    {
        this.arguments = [.. arguments ?? [], "--gsurl", ServerAddress, OwnServer.Host.Argument, ServerAddress];
        Headless = Open(at: null);
        if (language != null) Headless.Game.Translations.Choose(language);
        prepare?.Invoke(this);
        Begin();
    }

    public LocalServer Server { get; } = new(time: new GameTimeProvider());

    public HeadlessGame Headless { get; private set; }

    public NavigationScreen Navigation => Headless.Game.Scenes.FindFirst<NavigationScreen>()!;

    public void Run(double seconds) => Headless.Run(seconds);

    /// <summary>Lets all that follows a start come to its end: calls, reports, saves and their time limits.</summary>
    /// <remarks>The telemetry reports at each full minute; this ends when the first such report has been sent.</remarks>
    public void Settle()
    {
        var usual = Headless.FrameTime;
        Headless.FrameTime = TimeSpan.FromSeconds(0.1);
        Run(seconds: 70);
        Headless.FrameTime = usual;
    }

    /// <summary>Ends the game without a word, and starts it again with what had been written. The server goes on.</summary>
    public void KillAndRestart(TimeSpan after = default)
    {
        var now = new DateTimeOffset(Headless.Game.Clock.UtcNow);
        home.Kill(Headless);
        Headless = Open(now + after);
        Begin();
    }

    public void Dispose()
    {
        Headless.Dispose();
        home.Dispose();
    }

    HeadlessGame Open(DateTimeOffset? at) => HeadlessGame.Start(setup => home.Around(setup) with
    {
        WindowSize = new(1600, 1000),
        Arguments = arguments,
        WebHandler = new ServerInProcess(Server),
        StartTime = at ?? setup.StartTime,
        Seed = ++starts,
    });

    void Begin()
    {
        GameStart.Begin(Headless.Game);
        Run(seconds: 10);
    }
}
