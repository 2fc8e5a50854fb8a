using System.Diagnostics;
using Backend;
using Blackjack;
using Engine;
using Platform;

namespace Tests.Bench;

/// <summary>The whole game with its own server, in a window.</summary>
sealed class GameInWindow : IDisposable
{
    const string ServerAddress = "http://localhost:47800";

    readonly WindowHost window = new("Blackjack", new(1280, 720));
    readonly HeadlessGame headless;

    /// <param name="stepped">
    /// True steps the clock, so the window draws the same frames on every machine, as fast as it can. False uses real time.
    /// </param>
    public GameInWindow(int level = 1, bool stepped = true, string[]? arguments = null)
    {
        window.FullSpeed = stepped;
        headless = HeadlessGame.Start(setup => setup with
        {
            Stepped = stepped,
            StartTime = stepped ? setup.StartTime : null,
            Graphics = window.Graphics,
            WindowSize = window.Size,
            Arguments = [.. arguments ?? [], "--gsurl", ServerAddress, OwnServer.Host.Argument, ServerAddress],
            WebHandler = new ServerInProcess(new LocalServer(time: stepped ? new GameTimeProvider() : null)),
        });
        if (level > 1) new SavedRecords().Save(PlayerProfile.ProfileKey, new PlayerData { Level = level });
        GameStart.Begin(Game);
    }

    public RunningGame Game => headless.Game;

    public void Play(params string[] steps)
    {
        Game.WantsToQuit = false;
        if (window.Play(Game, Script.Parse(string.Join('\n', steps))) is { } failure) throw new ScriptException(failure);
    }

    /// <summary>Plays on for as long as the condition holds.</summary>
    public void PlayWhile(Func<bool> lasts)
    {
        Game.WantsToQuit = !lasts();
        window.Run(Game, () => Game.WantsToQuit = !lasts());
    }

    public double FramesPerSecond(params string[] steps)
    {
        var (drawn, watch) = (window.Graphics.Drawn, Stopwatch.StartNew());
        Play(steps);
        return (window.Graphics.Drawn - drawn) / watch.Elapsed.TotalSeconds;
    }

    public void Dispose()
    {
        headless.Dispose();
        window.Dispose();
    }
}
