using Blackjack;
using Engine;
using KestRune.UI;

namespace Tests.Screens;

/// <summary>The whole game without a window, at its first table.</summary>
sealed class PlayedGame : IDisposable
{
    public PlayedGame(string? language = null)
    {
        Headless = HeadlessGame.Start(setup => setup with { WindowSize = new(1600, 1000) });
        if (language != null) Headless.Game.Translations.Choose(language);
        GameStart.Begin(Headless.Game);
        Headless.Run(seconds: 10);
    }

    public HeadlessGame Headless { get; }

    public NavigationScreen Navigation => Headless.Game.Scenes.FindFirst<NavigationScreen>()!;

    public void Dispose() => Headless.Dispose();
}
