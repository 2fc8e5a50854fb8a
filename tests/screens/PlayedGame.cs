using Blackjack;
using Engine;
using KestRune.UI;

namespace Tests.Screens;

/// <summary>The whole game without a window, at its first table, with its own server as in a plain start.</summary>
sealed class PlayedGame : ServedGame
{
    readonly string[] arguments;

    /// <param name="prepare">Called before the first frame: the place to change what the server offers, or what was saved.</param>
    public PlayedGame(string? language = null, string[]? arguments = null, Action<PlayedGame>? prepare = null)
    {
        this.arguments = [.. arguments ?? [], .. OwnServerArguments];
        Open();
        if (language != null) Headless.Game.Translations.Choose(language);
        prepare?.Invoke(this);
        Begin();
    }

    public NavigationScreen Navigation => Headless.Game.Scenes.FindFirst<NavigationScreen>()!;

    /// <summary>Lets all that follows a start come to its end: calls, reports, saves and their time limits.</summary>
    /// <remarks>The telemetry reports at each full minute; this ends when the first such report has been sent.</remarks>
    public void Settle() => Hurry(seconds: 70, secondsPerFrame: 0.1);

    /// <summary>Kills the game, and starts it again with what had been written. The server goes on.</summary>
    public void KillAndRestart(TimeSpan after = default)
    {
        Kill(after);
        Open();
        Begin();
    }

    /// <summary>Closes the window, and starts the game again.</summary>
    public void QuitAndRestart()
    {
        Quit(after: default);
        Open();
        Begin();
    }

    /// <summary>While preparing: a start before this one, which was cut short.</summary>
    public void StartAndKill(double afterSeconds)
    {
        GameStart.Begin(Headless.Game);
        Run(afterSeconds);
        Kill();
        Open();
    }

    void Open() => Open(setup => setup with { WindowSize = new(1600, 1000), Arguments = arguments });

    void Begin()
    {
        GameStart.Begin(Headless.Game);
        Run(seconds: 10);
    }
}
