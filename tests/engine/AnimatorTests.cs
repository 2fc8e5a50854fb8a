/*
 * Checks how an Animator walks through the states of a StateMachine and how a ClipPlayer poses
 * clips, both in a headless game that is advanced by frames or seconds. Playing puts an animator
 * into a scene beside a Listener, which notes the calls made by clips, while Teller notes when
 * states are entered and left. Triggers are set first and take effect only when a frame runs, so
 * the tests step the game between cause and check.
 */
using System.Numerics;
using Xunit;

namespace Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    /// <summary>
    /// Rises by one unit in half a second, evenly, so height and share of time are the same number.
    /// It calls Hear halfway and at the very end.
    /// </summary>
    readonly Clip open = new Clip("Open", 0.5f)
        .Move(Keys.From(Vector3.Zero).To(0.5f, Vector3.UnitY, Ease.Linear))
        .Call(0.25f, nameof(Listener.Hear), "half")
        .Call(0.5f, nameof(Listener.Hear), "open");

    readonly Listener listener = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Off opens by trigger, Open goes on to Idle by itself once its clip has played through, and
    /// Close leads back from anywhere. The mix is the time in which Off blends into Open.
    /// </summary>
    StateMachine Screen(float mix = 0) => new StateMachine("Screen")
        .State("Off").With<Teller>()
        .State("Open", open).With<Teller>()
        .State("Idle")
        .Go("Off", "Open", on: "Open", seconds: mix)
        .Go("Open", "Idle", exitTime: 1)
        .GoFromAny("Off", on: "Close");

    Animator Playing(StateMachine machine)
    {
        var animator = new Animator(machine);
        SceneObject.Create("Screen", listener, animator);
        return animator;
    }

    [Fact]
    public void A_screen_opens_tells_so_and_waits_for_its_close_trigger()
    {
        var animator = Playing(Screen());
        animator.SetTrigger("Open");
        // No frame has run since the trigger was set, so the state is still the old one.
        Assert.True(animator.Current().Is("Off"));
        game.Run(seconds: 0.3);
        // 0.3 of 0.5 seconds is a share of about 0.6, and the range leaves room for whole frames.
        Assert.True(animator.Current() is { Loops: false, Length: 0.5f, NormalisedTime: > 0.5f and < 0.7f } state && state.Is("Open"));
        Assert.InRange(animator.Transform.LocalPosition.Y, 0.5f, 0.7f);
        game.Run(seconds: 0.3);
        Assert.True(animator.Current().Is("Idle"));
        Assert.Equal(["half", "open"], listener.Heard);
        Assert.Equal(Vector3.UnitY, animator.Transform.LocalPosition);

        // Nothing plays, so others may move it.
        animator.Transform.LocalPosition = Vector3.UnitX;
        game.Run(seconds: 0.1);
        Assert.Equal(Vector3.UnitX, animator.Transform.LocalPosition);
    }

    [Fact]
    public void Skipping_to_the_end_makes_all_calls_on_the_way()
    {
        var animator = Playing(Screen());
        animator.SetTrigger("Open");
        game.Frame();
        var state = animator.Current();
        // The time left in the clip: its length times the share not yet played. Both calls lie
        // within this single step and must be made in order.
        animator.Advance(state.Length * (1 - state.NormalisedTime));
        Assert.Equal(["half", "open"], listener.Heard);
        Assert.Equal(Vector3.UnitY, animator.Transform.LocalPosition);
    }

    [Fact]
    public void While_two_states_are_mixed_the_old_one_counts()
    {
        var animator = Playing(Screen(mix: 0.2f));
        animator.Transform.LocalPosition = new(0, 10, 0);
        animator.SetTrigger("Open");
        game.Run(seconds: 0.1);
        Assert.True(animator.Current().Is("Off"));
        // Halfway through the mix of 0.2 seconds, the height of 10 set by hand and the low start
        // of the clip blend to about 5.
        Assert.InRange(animator.Transform.LocalPosition.Y, 4, 6);
        game.Run(seconds: 0.15);
        Assert.True(animator.Current().Is("Open"));
        // The clip has been running since the mix began, so after 0.25 of its 0.5 seconds the
        // height is about 0.5.
        Assert.InRange(animator.Transform.LocalPosition.Y, 0.4f, 0.6f);
        // Each state has its own teller, so the notes are merged by number. Off is left only when
        // the mix is over, and Open is entered after that.
        Assert.Equal(["enter Off", "exit Off", "enter Open"],
            animator.Behaviours<Teller>().SelectMany(teller => teller.Told).Order(Teller.ByTime).Select(told => told.What));
    }

    [Fact]
    public void A_hint_that_is_stopped_and_started_in_one_frame_shows()
    {
        var animator = Playing(new StateMachine("Hint")
            .State("Plain").State("Hinted")
            .GoFromAny("Plain", on: "StopHint")
            .Go("Plain", "Hinted", on: "Hint"));
        // StopHint wins the first frame, but Hint is not lost and is used in the next one. The
        // second round begins in Hinted and must do the same.
        for (var i = 0; i < 2; i++)
        {
            animator.SetTrigger("StopHint");
            animator.SetTrigger("Hint");
            game.Frame();
            Assert.True(animator.Current().Is("Plain"));
            game.Frame();
            Assert.True(animator.Current().Is("Hinted"));
        }

        animator.SetTrigger("StopHint");
        // A trigger that is taken back before a frame has seen it must have no effect.
        animator.ResetTrigger("StopHint");
        game.Run(seconds: 0.1);
        Assert.True(animator.Current().Is("Hinted"));
    }

    [Theory]
    [InlineData(false, "Off")]
    [InlineData(true, "On")]
    public void Switched_off_and_on_it_starts_anew_with_its_parameters_unless_it_keeps_its_state(bool keeps, string after)
    {
        // Both the parameter and the trigger are needed to get from Off to On. They are set while
        // the lamp is inactive and must still count when it is switched on.
        var machine = new StateMachine("Lamp").State("Off").State("On").Go("Off", "On", when: "Lit", on: "Switch");
        var animator = new Animator(machine) { KeepState = keeps };
        var lamp = new SceneObject("Lamp", animator) { Active = false };
        game.Game.Scenes.First.Add(lamp);
        animator.SetBool("Lit", true);
        animator.SetTrigger("Switch");
        lamp.Active = true;
        game.Frame();
        Assert.True(animator.Current().Is("On"));

        lamp.Active = false;
        lamp.Active = true;
        // The trigger was used up by the first change, so without KeepState the lamp stays in Off
        // although Lit is still true.
        Assert.True(animator.Current().Is(after));
        Assert.True(animator.GetBool("Lit"));

        animator.Machine = new StateMachine("Other").State("Alone");
        // Parameters belong to the machine, so another machine begins without them.
        Assert.False(animator.GetBool("Lit"));
        animator.Machine = null;
        animator.Play("Anything");
        game.Frame();
        // Without a machine, Play and a frame do nothing and log nothing, and the state has the id
        // 0.
        Assert.Equal(0, animator.Current().Id);
        Assert.Empty(game.Lines);
    }

    [Fact]
    public void A_clip_player_poses_several_clips_and_plays_its_first_when_switched_on()
    {
        // This clip scales the child named Inner, not the object that carries the player.
        var wide = new Clip("Wide", 1).Scale(Keys.From(Vector3.One).To(1, new(3)), on: "Inner");
        var player = new ClipPlayer(open, wide);
        var button = SceneObject.Create("Button", listener, player);
        var inner = button.Add(new SceneObject("Inner"));
        game.Run(seconds: 1);
        Assert.Equal(["half", "open"], listener.Heard);

        button.Transform.LocalPosition = Vector3.Zero;
        foreach (var clip in new[] { open, wide })
        {
            var state = player.Clips[clip.Name];
            (state.Enabled, state.NormalisedTime) = (true, 1);
            // Poses the clip at its end at once, without a frame. The clip is disabled again
            // afterwards, so that only the pose remains.
            player.Pose();
            state.Enabled = false;
        }

        game.Run(seconds: 1);
        Assert.Equal((Vector3.UnitY, new Vector3(3)), (button.Transform.LocalPosition, inner.Transform.LocalScale));
        // Posing makes no calls, so the two from the first run are still the only ones.
        Assert.Equal(2, listener.Heard.Count);

        button.Active = false;
        button.Active = true;
        game.Run(seconds: 0.3);
        // Switching on starts the first clip from its beginning: after 0.3 seconds only the call
        // at 0.25 has been made again.
        Assert.Equal(["half"], listener.Heard[2..]);
    }

    sealed class Listener : Component
    {
        public List<string> Heard { get; } = [];

        internal void Hear(string what) => Heard.Add(what);
    }

    sealed class Teller : StateBehaviour
    {
        /// <summary>
        /// Shared by the tellers of all states, so that their numbers give one common order.
        /// </summary>
        static readonly PerGame<int> Count = new(0);

        /// <summary>
        /// Tuples compare by their first item, so the number decides.
        /// </summary>
        public static readonly Comparer<(int Number, string What)> ByTime = Comparer<(int Number, string What)>.Default;

        public List<(int Number, string What)> Told { get; } = [];

        public override void OnEntered(int state) => Told.Add((Count.Value++, $"enter {NameOf(state)}"));

        public override void OnExited(int state) => Told.Add((Count.Value++, $"exit {NameOf(state)}"));

        /// <summary>
        /// Tellers hang only on Off and Open, so whatever is not Off must be Open.
        /// </summary>
        static string NameOf(int state) => state == AnimatorId.Of("Off") ? "Off" : "Open";
    }
}
