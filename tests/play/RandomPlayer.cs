using System.Numerics;
using Blackjack;
using Engine;
using KestRune;
using Platform;

namespace Tests.Play;

/// <summary>
/// Plays the whole game like somebody who only wants to press things, right and wrong ones at any moment, while the window
/// changes its shape and the game is put aside and taken up again.
/// </summary>
sealed class RandomPlayer : IDisposable
{
    static readonly (int Width, int Height)[] Windows = [(1600, 1000), (1280, 800), (900, 1600), (540, 960), (2560, 1080), (1000, 1000)];

    readonly HeadlessGame game;
    readonly Random chance;
    readonly TableWatch watch;

    public RandomPlayer(int seed)
    {
        chance = new(seed);
        game = HeadlessGame.Start(setup => setup with { Seed = seed });
        SDKCore.RemoteConfig.SetLocalOverrides(JSON.Serialize(new { tableau_betting_always_on = seed % 2 == 0 }));

        // Nobody so restless sits through a video of the usual length, and would stay without chips.
        AdMarket.Length.Value = 0.1;

        // There is no gate to answer here.
        SDK.AgeVerification = null;
        GameStart.Begin(game.Game);
        watch = new(game);
        while (!watch.HasTable) Frame();
    }

    public IReadOnlySet<string> Seen => watch.Seen;

    public void Dispose() => game.Dispose();

    public void Play(int rounds)
    {
        for (var end = watch.Rounds + rounds; watch.Rounds < end; Wait(3 * chance.NextDouble() * chance.NextDouble())) Act();
    }

    void Act()
    {
        switch (chance.Next(1000))
        {
            case < 850:
                TapSomething();
                break;
            case < 900:
                Tap(new(chance.NextSingle() * game.Game.Screen.Size.X, chance.NextSingle() * game.Game.Screen.Size.Y));
                break;
            case < 940:
                var (width, height) = Windows[chance.Next(Windows.Length)];
                game.Resize(width, height);
                break;
            case < 960:
                PutAside(TimeSpan.FromSeconds(chance.Next(100)));
                break;
            case < 990:
                game.Game.Input.PressKey("Escape");
                break;
            case < 998:
                game.FrameTime = TimeSpan.FromSeconds(1.0 / 60 + (chance.NextDouble() / 10));
                break;
            default:
                GoToAnotherTable();
                break;
        }
    }

    void TapSomething()
    {
        var controls = game.Game.Scenes.All<IPointerClick>();
        for (var tries = 0; tries < 20 && controls.Count > 0; tries++)
        {
            var control = ((Component)controls[chance.Next(controls.Count)]).Object;
            if (game.Game.Canvases.VisibleMiddle(control) is not { } place) continue;

            // Nobody tries all languages before going on.
            if (control.Get<LanguageButton>() != null && chance.Next(8) > 0) continue;
            var mayRefuse = control.Name is "Hint" or "LockedQuests" or "Lobby" or "NextTableBanner" or "DailyChallenge"
                || (control.Name == "Quests" && !watch.HasShownAll);
            var before = (watch.Listens, watch.State, control.Transform.Position);
            Tap(place);

            // Nobody hits what moves.
            var after = (true, watch.State, control.Transform.Position);
            if (before == after && !mayRefuse) watch.Complain($"does nothing when {control.Name} is tapped");
            return;
        }
    }

    void Tap(Vector2 place)
    {
        game.Game.Input.MovePointer(place, touch: chance.Next(2) == 0);
        game.Game.Input.PressPointer();
        Frame();
        game.Game.Input.ReleasePointer();
        Frame();
    }

    void PutAside(TimeSpan time)
    {
        game.Game.Lifecycle.SetPaused(true);

        // Whoever has no chips left comes back when there are free ones.
        game.Game.Lifecycle.ComeBack(watch.IsBroke ? time + TimeSpan.FromSeconds(BlackjackConfig.TimerForCoinsWithoutAds) : time);
    }

    /// <summary>As a message from outside may send the player there, in the middle of a round too.</summary>
    void GoToAnotherTable()
    {
        var tables = BlackjackConfig.TableConfigs!;
        BlackjackApplication.Instance.GoToTable(tables[chance.Next(tables.Length)], new()).Forget();
    }

    void Wait(double seconds)
    {
        for (var end = game.Game.Clock.GameSeconds + seconds; game.Game.Clock.GameSeconds < end;) Frame();
    }

    void Frame()
    {
        game.Frame();
        watch.Look();
    }
}
