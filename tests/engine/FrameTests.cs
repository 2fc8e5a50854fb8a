/*
 * Pins down the order of work within one frame, how the loop treats a long gap, and that a failing
 * window listener is reported instead of thrown. The tests write what they hear to a shared log
 * and compare it with a full expected list, so an extra or missing call fails as surely as a wrong
 * order.
 */
using Xunit;

namespace Engine.Tests;

public sealed class FrameTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly List<string> log = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Everything_in_a_frame_has_its_turn()
    {
        var actor = new Actor(log);
        // The loop is shorter than a frame of a sixtieth of a second, so the call at time 0 comes
        // round again in the measured frame.
        var nod = new Clip("Nod", seconds: 0.015f, loops: true).Call(0, nameof(Actor.Nod));
        SceneObject.Create("Actor", actor, new ClipPlayer(nod));
        Tweens.Value(actor, () => 0f, 1, seconds: 1, Ease.Linear, _ => { }).EachStep(() => log.Add("tween"));
        actor.StartRoutine(Steps());
        game.Frame();

        // The first frame has used up the actor's own start, so the start expected below can only
        // be the newcomer's.
        log.Clear();
        game.Game.MainThread.Post(() =>
        {
            log.Add("posted work");
            SceneObject.Create("Newcomer", new Actor(log));
            // Destroying is put off to the end of the frame, which is why destroyed comes last,
            // after the late update.
            actor.Object.Destroy();
        });
        game.Frame();
        Assert.Equal(
            ["fixed step", "update", "clip", "tween", "routine", "posted work", "start", "late update", "destroyed"],
            log);
    }

    [Fact]
    public void A_long_gap_between_two_frames_is_a_pause_of_that_length()
    {
        game.Game.Lifecycle.FocusChanged += focused => Note(focused ? "focused" : "not focused");
        game.Game.Lifecycle.PauseChanged += paused => Note(paused ? "paused" : "resumed");
        // A loop of its own lets the test choose the gaps. The pause is told at 9, before the
        // clock takes in the 3600 seconds, and the return at 3609. Game time takes in neither gap
        // in full.
        var loop = new GameLoop(game.Game);
        loop.Frame(TimeSpan.FromSeconds(9));
        loop.Frame(TimeSpan.FromSeconds(3600));
        Assert.Equal(["not focused at 9", "paused at 9", "resumed at 3609", "focused at 3609"], log);
        Assert.InRange(game.Game.Clock.GameSeconds, 0, 1);

        void Note(string what) => log.Add($"{what} at {game.Game.Clock.SinceStart.TotalSeconds}");
    }

    [Fact]
    public void A_listener_that_fails_when_the_window_changes_does_not_end_the_game()
    {
        game.Game.Screen.Resized += () => throw new InvalidOperationException("There is no room.");
        game.Resize(400, 900);
        game.Frame();
        Assert.Equal("There is no room.", Assert.Single(game.Lines).Text);
    }

    IEnumerator<Wait?> Steps()
    {
        while (true)
        {
            log.Add("routine");
            yield return null;
        }
    }

    sealed class Actor(List<string> log) : Component
    {
        internal void Nod() => log.Add("clip");

        protected override void OnStart() => log.Add("start");

        protected override void OnFixedStep() => log.Add("fixed step");

        protected override void OnUpdate() => log.Add("update");

        protected override void OnLateUpdate() => log.Add("late update");

        protected override void OnDestroyed() => log.Add("destroyed");
    }
}
