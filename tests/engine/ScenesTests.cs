/*
 * Checks loading and unloading a second scene beside the first, and sending messages by object and
 * method name from a background thread. Guest components log their coming, going and answers, so
 * the tests can read the order of events from one list.
 */
using Xunit;

namespace Engine.Tests;

public sealed class ScenesTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly List<string> log = [];

    Scenes Scenes => game.Game.Scenes;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_table_comes_beside_the_first_scene_and_takes_along_what_was_made_there()
    {
        var root = SceneObject.Create("Root", new Guest(log));
        Scenes.Plan("Table", () => [new SceneObject("Table", new Guest(log))]);
        var table = game.ResultOf(Scenes.Load("Table"));
        Assert.Equal(["Root came", "Table came"], log);

        // New objects go to the active scene, so the chip belongs to the table and leaves with it,
        // while the root stays in the first scene.
        Scenes.Active = table;
        var chip = SceneObject.Create("Chip", new Guest(log));
        Leave(table);
        game.Run(seconds: 0.1);
        // The awaiting code resumes only after the scene's objects have gone, so unloaded is last.
        Assert.Equal(["Chip came", "Table went", "Chip went", "unloaded"], log[2..]);
        Assert.True(root.Exists());
        Assert.False(chip.Exists());
        Assert.Same(Scenes.First, Scenes.Active);
    }

    [Fact]
    public void A_message_from_another_thread_is_heard_on_the_main_thread()
    {
        // An inactive object still hears messages.
        SceneObject.Create("Root", new Guest(log)).Active = false;
        game.Game.Background.Run(() =>
        {
            game.Game.Messages.Send("Root", "OnAnswer", "yes");
            game.Game.Messages.Send("Root", "OnQuestion");
            game.Game.Messages.Send("Nobody", "OnAnswer");
        }).Forget();
        game.Run(seconds: 0.1);
        // The test's own thread steps the game, so its id is that of the main thread.
        Assert.Equal(["Root came", $"yes on {Environment.CurrentManagedThreadId}"], log);
        Assert.Equal(
            ["\"Root\" has no method OnQuestion to call.", "Nobody is called \"Nobody\" to hear OnAnswer."],
            game.Lines.Select(line => line.Text));
    }

    async void Leave(Scene scene)
    {
        await Scenes.Unload(scene);
        log.Add("unloaded");
    }

    sealed class Guest(List<string> log) : Component
    {
        internal void OnAnswer(string answer) => log.Add($"{answer} on {Environment.CurrentManagedThreadId}");

        protected override void OnCreated() => log.Add($"{Name} came");

        protected override void OnDestroyed() => log.Add($"{Name} went");
    }
}
