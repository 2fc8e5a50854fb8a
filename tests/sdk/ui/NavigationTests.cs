using Engine;
using KestRune.UI;
using Xunit;

namespace KestRune.Tests;

public sealed class NavigationTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly NavigationScreen navigation = new()
    {
        DisableHiddenScreens = true,
        FinishAnimationsOnDisabledScreens = true,
        HandleAndroidBackButton = true,
        UseSortingOverrides = true,
    };
    readonly SceneObject blocker = Flat.New("Blocker");
    readonly SceneObject content = Flat.New("Content");
    readonly List<string> calls = [];

    public NavigationTests()
    {
        var factory = new UIScreenFactory();
        factory.ScreenTemplates.Add(Template("Room", new RoomScreen()));
        factory.ScreenTemplates.Add(Template("Note", new NoteScreen { Transparent = true }));
        factory.ScreenTemplates.Add(Flat.New("Plain", new PlainScreen()));
        factory.ScreenTemplates.Add(Flat.New("Broken", new BrokenScreen()));
        factory.ScreenTemplates.Add(Flat.New("Tabs", new TwoTabs()));
        navigation.Content = content.Transform;
        navigation.UIBlocker = blocker;
        blocker.Active = false;
        navigation.ScreenPushed += screen => (screen as TestScreen)?.Calls = calls;
        game.Game.Scenes.First.Add(Flat.New("Screens", new TouchReceiver(), factory, navigation).With(content, blocker));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_screen_opened_over_another_and_closed_again_calls_both_in_order()
    {
        navigation.ScreenSuspended += screen => calls.Add($"{screen.Name} suspended");
        navigation.ScreenResumed += screen => calls.Add($"{screen.Name} resumed");
        navigation.ScreenPushed += screen => calls.Add($"{screen.Name} pushed on {navigation.Stack.Count}");
        var room = Push<RoomScreen>();
        game.Run(1);
        var other = Push<PlainScreen>(animated: false);
        Assert.False(room.Object.Active);

        var popped = navigation.Pop();
        Assert.True(room.Object.Active);
        game.Run(1);
        Assert.True(popped.IsCompletedSuccessfully && other.CloseTask.IsCompleted && !other.Exists());
        Assert.Equal(
            ["Room pushed on 0", "Room loading", "Room loaded",
             "Room suspended", "Plain pushed on 1", "Plain loading", "Plain loaded", "Plain closes", "Room resumed"],
            calls);
    }

    [Fact]
    public void Hidden_are_the_screens_down_to_the_first_opaque_one()
    {
        var (bottom, room, note) = (Push<PlainScreen>(), Push<RoomScreen>(), Push<NoteScreen>());
        game.Run(1);
        Assert.Equal((false, true, true), (bottom.Object.Active, room.Object.Active, note.Object.Active));
        Assert.Equal([100, 200, 300], navigation.Stack.Select(static screen => screen.Get<Canvas>()!.Order));

        Push<RoomScreen>();
        Assert.True(note.Object.Active);
        game.Run(1);
        Assert.Equal((false, false, false), (bottom.Object.Active, room.Object.Active, note.Object.Active));

        navigation.Pop();
        Assert.Equal((false, true, true), (bottom.Object.Active, room.Object.Active, note.Object.Active));
    }

    [Fact]
    public void A_screen_that_takes_the_place_of_an_opening_one_does_not_lose_what_it_shows_through()
    {
        var room = Push<RoomScreen>();
        game.Run(1);
        Push<RoomScreen>();
        navigation.Replace<NoteScreen>();
        game.Run(1);
        Assert.True(room.Object.Active);
    }

    [Fact]
    public void Input_is_held_off_until_every_key_is_given_back()
    {
        var (room, note) = (Push<RoomScreen>(), Push<NoteScreen>());
        game.Run(1);
        navigation.PopToRoot();
        navigation.DisableInput();
        navigation.DisableInput();
        Assert.True(blocker.Active && !navigation.Get<TouchReceiver>()!.Enabled);
        Assert.False(room.IsSuspended);

        PressBack();
        game.Run(1);
        Assert.True(note.CloseTask.IsCompleted && navigation.Stack.Count == 1 && !navigation.InputEnabled);

        navigation.EnableInput();
        Assert.True(navigation.InputEnabled && !blocker.Active && navigation.Get<TouchReceiver>()!.Enabled);
        PressBack();
        game.Run(1);
        Assert.Empty(navigation.Stack);
    }

    [Fact]
    public void What_fails_while_a_screen_closes_is_reported_and_the_screen_goes()
    {
        var room = Push<RoomScreen>();
        game.Run(1);
        room.Fails = true;
        navigation.Pop();
        game.Run(1);
        Assert.True(room.CloseTask.IsCompleted && !room.Exists() && navigation.InputEnabled);
        Assert.Equal("Room fails", Assert.Single(game.Lines, static line => line.Kind == JournalKind.Exception).Text);
    }

    [Fact]
    public void No_template_no_screen_and_nothing_has_changed()
    {
        var room = Push<RoomScreen>();
        Assert.Throws<InvalidOperationException>(() => navigation.Push<UnknownScreen>());
        Assert.True(navigation.Stack.Count == 1 && !room.IsSuspended);
    }

    /// <summary>Whatever players, servers and errors do to the stack in whatever order, it must come to rest in good order.</summary>
    [Fact]
    public void After_a_hundred_thousand_random_calls_everything_is_in_order()
    {
        var chance = new Chance(7);
        var made = new List<UIScreenWithoutIntent>();
        var tasks = new List<Task>();
        navigation.ScreenPushed += made.Add;
        Push<PlainScreen>();
        for (var step = 0; step < 100_000; step++)
        {
            switch (chance.Int(0, navigation.Stack.Count > 8 ? 17 : 14))
            {
                case 0: Push<RoomScreen>(chance.Int(0, 4) > 0); break;
                case 1: Push<NoteScreen>(); break;
                case 2: Push<PlainScreen>(); break;
                case 3 or 14: tasks.Add(navigation.Pop(chance.Int(0, 4) > 0)); break;
                case 4: navigation.Replace<NoteScreen>(); break;
                case 5: navigation.Replace<RoomScreen>(); break;
                case 6: tasks.Add(navigation.NavigateTo<RoomScreen>()); break;
                case 7 or 15: navigation.PopTo<RoomScreen>(); break;
                case 8 or 16: navigation.PopToRoot(chance.Int(0, 2) > 0); break;
                case 9: PressBack(); break;
                case 10: game.Resize(chance.Int(300, 2000), chance.Int(300, 2000)); break;
                case 11 when made[^1] is RoomScreen room: room.Fails = true; break;
                case 12: Push<BrokenScreen>(); break;
                default: game.Frame(); break;
            }

            if (step % 1000 != 999) continue;
            game.Run(2);
            ExpectGoodOrder(made, tasks);
            made.RemoveAll(screen => !navigation.Stack.Contains(screen));
            tasks.Clear();
            if (made.Count == 0) Push<PlainScreen>();
        }
    }

    [Fact]
    public void Tabs_show_one_at_a_time_and_close_with_their_screen()
    {
        var screen = navigation.Push<TwoTabs>(animated: false);
        game.Run(1);
        var tabs = screen.Object.GetBelow<PlainScreen>();
        Assert.Equal([true, false], tabs.Select(static tab => tab.Object.Active));
        screen.Show(1);
        Assert.Equal([false, true], tabs.Select(static tab => tab.Object.Active));
        Assert.Same(screen, Assert.Single(navigation.Stack));
        screen.Close();
        game.Run(1);
        Assert.DoesNotContain(tabs, static tab => tab.Exists());
    }

    void ExpectGoodOrder(List<UIScreenWithoutIntent> made, List<Task> tasks)
    {
        Assert.True(navigation.InputEnabled && !blocker.Active && navigation.Get<TouchReceiver>()!.Enabled);
        Assert.All(tasks, static task => Assert.True(task.IsCompletedSuccessfully));
        Assert.Equal(navigation.Stack.Select(static screen => screen.Transform), content.Transform.Children);
        foreach (var screen in made)
        {
            var open = navigation.Stack.Contains(screen);
            Assert.Equal((open, !open), (screen.Exists(), screen.CloseTask.IsCompleted));
        }

        var seen = true;
        foreach (var screen in navigation.Stack.Reverse())
        {
            Assert.Equal(seen, screen.Object.Active);
            seen &= screen.Transparent;
        }
    }

    TScreen Push<TScreen>(bool animated = true)
        where TScreen : TestScreen => navigation.Push<TScreen>(animated);

    void PressBack()
    {
        game.Game.Input.PressKey("Escape");
        game.Frame();
    }

    SceneObject Template(string name, UIScreenWithoutIntent screen) => Flat.New(name, screen, new Animator(
        new StateMachine(name)
            .State("Hidden").State("Opens", new Clip("Opens", 0.3f)).State("Idle").State("Close", new Clip("Close", 0.2f)).State("Off")
            .Go("Hidden", "Opens", on: "Open").Go("Opens", "Idle", exitTime: 1).Go("Close", "Off", exitTime: 1)
            .GoFromAny("Close", on: "Close"))
    { KeepState = true });

    sealed class TwoTabs : TabBarScreen<EmptyIntent>
    {
        public void Show(int tab) => SelectTab(tab);

        protected override void SetupTabs()
        {
            content = Transform;
            PushTab<PlainScreen>();
            PushTab<PlainScreen>();
        }
    }
}
