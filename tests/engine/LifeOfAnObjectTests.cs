/*
 * Follows objects and components from creation to destruction and checks which calls they get, in
 * what order and in which frame. Witness components write their calls to the shared log under
 * their object's name, and Expect compares and empties it, so each check covers only what happened
 * since the one before. Creating, switching and destroying are mixed with frames to tell what
 * happens at once from what waits for a frame.
 */
using Xunit;

namespace Engine.Tests;

public sealed class LifeOfAnObjectTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly List<string> log = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Calls_come_in_order_from_the_first_to_the_last()
    {
        var parent = SceneObject.Create("Parent", new Witness(log));
        var child = parent.Add(new SceneObject("Child", new Witness(log)));
        Expect("Parent created", "Parent enabled", "Child created", "Child enabled");

        // Switched off before its first frame, the child is told so at once, but its start is held
        // back until a frame finds it active.
        child.Active = false;
        game.Frame();
        Expect("Child disabled", "Parent start", "Parent update");

        // The child is already off by itself, so only the parent hears of this. The parent does
        // not start a second time, and the child's late start comes before the updates of both.
        parent.Active = false;
        parent.Active = true;
        child.Active = true;
        game.Frame();
        Expect("Parent disabled", "Parent enabled", "Child enabled", "Child start", "Parent update", "Child update");

        parent.Destroy();
        // From here the tree counts as gone: it does not exist, is not found and takes no new
        // children. The calls to its components wait for the next frame, hence the empty Expect.
        Assert.False(child.Get<Witness>().Exists());
        Assert.Null(game.Game.Scenes.Find("Child"));
        Assert.False(parent.Add(new SceneObject("Latecomer", new Witness(log))).Exists());
        Expect();
        game.Frame();
        // Both are disabled before either is destroyed, parent first, and neither gets an update
        // in this frame.
        Expect("Parent disabled", "Child disabled", "Parent destroyed", "Child destroyed");
        Assert.Empty(game.Game.Scenes.First.Roots);
    }

    [Fact]
    public void A_component_that_is_not_enabled_loses_only_its_frame_calls()
    {
        var witness = new Witness(log) { Enabled = false };
        SceneObject.Create("It", witness);
        game.Frame();
        game.Game.Lifecycle.SetPaused(true);
        game.Game.Lifecycle.SetPaused(false);
        // Enabled on the component does not hold back created, enabled, paused or resumed. Start
        // and update are missing until it is switched on.
        Expect("It created", "It enabled", "It paused", "It resumed");

        // Switching it back and forth while it starts must not double its calls.
        witness.AtStart = () => (witness.Enabled, witness.Enabled) = (false, true);
        witness.Enabled = true;
        game.Frame();
        Expect("It start", "It update");
    }

    [Fact]
    public void A_child_moved_to_the_top_is_found_there_and_goes_with_its_scene()
    {
        var parent = SceneObject.Create("Parent");
        var child = parent.Add(new SceneObject("Child", new Witness(log)));
        parent.Transform.LocalPosition = new(1, 2, 3);
        // Leaving the parent keeps the place in the world: the child stood at zero below a parent
        // at (1, 2, 3), so its local position becomes (1, 2, 3).
        child.Transform.SetParent(null);
        Assert.Equal(new(1, 2, 3), child.Transform.LocalPosition);
        parent.Destroy();
        game.Frame();
        Assert.Same(child, game.Game.Scenes.Find("Child"));
        // Unlike Destroy, this makes the last calls before it returns, so they are in the log
        // without another frame.
        child.DestroyNow();
        Expect("Child created", "Child enabled", "Child start", "Child update", "Child disabled", "Child destroyed");
        Assert.Null(game.Game.Scenes.Find("Child"));
    }

    [Fact]
    public void Children_count_until_they_are_destroyed()
    {
        var row = SceneObject.Create("Row");
        SceneObject[] cells = [row.Add(new SceneObject("a")), row.Add(new SceneObject("b")), row.Add(new SceneObject("c"))];
        cells[0].Destroy();
        // No frame has run since the first cell was destroyed, yet it no longer counts: two
        // children are left and c moves from index 2 to 1.
        Assert.Equal((2, 1), (row.Transform.ChildCount, cells[2].Transform.SiblingIndex));
        cells[2].Transform.SiblingIndex = 0;
        Assert.Equal(["c", "b"], row.Transform.LivingChildren.Select(cell => cell.Object.Name));
    }

    [Fact]
    public void Routines_end_for_good_when_their_object_is_switched_off_and_not_with_their_component()
    {
        var owner = new Witness(log);
        var thing = SceneObject.Create("Thing", owner);
        // A wait of 0.035 seconds takes three frames of a sixtieth, as two make only 0.033. Twenty
        // of them take 60 frames, or one second and not 0.7, so the routine still runs at 0.95 and
        // has ended at 1.05.
        var inner = owner.StartRoutine(TwentyShortWaits());
        var outer = owner.StartRoutine(WaitFor(inner));
        owner.Enabled = false;
        game.Run(seconds: 0.95);
        Assert.False(inner.Ended);
        game.Run(seconds: 0.1);
        Assert.True(outer.Ended);

        // The wait would be over within the run below. The single waited in the log is that of the
        // outer routine, so switching the object back on has not revived this one.
        var ended = owner.StartRoutine(WaitFor(Wait.Seconds(0.05f)));
        thing.Active = false;
        thing.Active = true;
        game.Run(seconds: 0.1);
        Assert.True(ended.Ended);
        Assert.Single(log, "waited");

        var last = owner.StartRoutine(SwitchOff(thing));
        thing.Active = true;
        game.Run(seconds: 0.1);
        Assert.True(last.Ended);
        Assert.DoesNotContain("went on", log);
    }

    /// <summary>
    /// Emptying the log here means that a call without arguments asserts that nothing was heard
    /// since the last check.
    /// </summary>
    void Expect(params string[] calls)
    {
        Assert.Equal(calls, log);
        log.Clear();
    }

    static IEnumerator<Wait?> TwentyShortWaits()
    {
        // One wait object is yielded twenty times, so it must count afresh at each yield.
        var wait = Wait.Seconds(0.035f);
        for (var i = 0; i < 20; i++) yield return wait;
    }

    IEnumerator<Wait?> SwitchOff(SceneObject thing)
    {
        thing.Active = false;
        yield return null;
        // Reached only if the routine outlives the switching off of its own object.
        log.Add("went on");
    }

    IEnumerator<Wait?> WaitFor(Wait wait)
    {
        yield return wait;
        log.Add("waited");
    }

    sealed class Witness(List<string> log) : Component
    {
        public Action? AtStart { get; set; }

        protected override void OnCreated() => Tell("created");

        protected override void OnEnabled() => Tell("enabled");

        protected override void OnStart()
        {
            Tell("start");
            AtStart?.Invoke();
        }

        protected override void OnUpdate() => Tell("update");

        protected override void OnDisabled() => Tell("disabled");

        protected override void OnDestroyed() => Tell("destroyed");

        protected override void OnPaused(bool paused) => Tell(paused ? "paused" : "resumed");

        void Tell(string what) => log.Add($"{Name} {what}");
    }
}
