using System.Diagnostics;
using Backend;
using Blackjack;
using Engine;

namespace Tests.Bench;

/// <summary>How long the player waits from the tap on the shop's button until the prices are drawn, the first time in a run.</summary>
public sealed class ShopBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        using var window = new WindowHost("Blackjack", new(1280, 720)) { FullSpeed = true };
        using var game = HeadlessGame.Start(setup => setup with
        {
            Graphics = window.Graphics,
            WindowSize = window.Size,
            WebHandler = new ServerInProcess(new LocalServer(time: new GameTimeProvider())),
        });
        GameStart.Begin(game.Game);
        Play("tap Chip_25\nwait 2");

        // A tap counts when the button is let go.
        var (watch, clock, start) = (new Stopwatch(), game.Game.Clock, TimeSpan.Zero);
        BlackjackApplication.Navigation.ScreenPushed += _ => (watch, start) = (Stopwatch.StartNew(), clock.SinceStart);
        Play("tap AddCoins");
        while (BlackjackApplication.Navigation.Stack[^1] is ShopScreen { ProductListView.Content.Object.ActiveInTree: false }) Play("wait 0.01");
        if (BlackjackApplication.Navigation.Stack[^1] is not ShopScreen) throw new InvalidOperationException("The shop did not open.");

        // The frames come as fast as they can here, but a display shows no more than sixty of them in a second.
        yield return new("shop_open", Math.Max(watch.Elapsed.TotalSeconds, (clock.SinceStart - start).TotalSeconds), "s");

        void Play(string steps)
        {
            game.Game.WantsToQuit = false;
            if (window.Play(game.Game, Script.Parse(steps)) is { } failure) throw new ScriptException(failure);
        }
    }
}
