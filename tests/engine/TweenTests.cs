/*
 * Checks tweens and sequences on a stepped clock: exact end values, changed targets, competing
 * moves, the order of steps and the ways a sequence can end. The tests move one chip, run the game
 * for a chosen time and compare its transform or the logged callbacks. Times are picked to fall
 * clearly before or after an expected event, so that one frame more or less does not matter.
 */
using System.Numerics;
using Xunit;

namespace Engine.Tests;

public sealed class TweenTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly List<string> log = [];
    /// <summary>
    /// Create takes no game, and field initializers run from top to bottom, so this must stay below
    /// the field that starts the game.
    /// </summary>
    readonly SceneObject chip = SceneObject.Create("Chip");

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_count_ends_on_the_very_number_when_its_time_is_over()
    {
        long shown = 0;
        // The target is 2 to the 53rd plus 1, which a double cannot hold: a count that ended
        // through one would show a number ending in 992. With the delay it ends at 0.75 seconds,
        // between the checks at 0.68 and 0.78.
        var count = Tweens.Value(chip, () => shown, 9_007_199_254_740_993, seconds: 0.5f, Ease.OutBack, value => shown = value).After(0.25);
        game.Run(seconds: 0.25 - 0.02);
        Assert.Equal(0, shown);
        game.Run(seconds: 0.45);
        Assert.True(count.IsPlaying);
        game.Run(seconds: 0.1);
        Assert.True(count.Finished);
        Assert.Equal(9_007_199_254_740_993, shown);
    }

    [Fact]
    public void A_falling_chip_bends_to_its_new_place_without_a_jump()
    {
        chip.Transform.LocalPosition = Vector3.UnitY;
        var fall = chip.MoveLocal(Vector3.Zero, seconds: 0.5f, Ease.In);
        // The fall must go on while its object is switched off.
        chip.Active = false;
        game.Run(seconds: 0.3);
        var before = chip.Transform.LocalPosition.Y;
        fall.Retarget(new(0, 0.3f, 0));
        Assert.Equal(before, chip.Transform.LocalPosition.Y);
        game.Frame();
        Assert.InRange(chip.Transform.LocalPosition.Y, before - 0.05f, before);
        // About 0.62 seconds have passed since the start. A new target may therefore not begin
        // another full 0.5 seconds, which would last until 0.8.
        game.Run(seconds: 0.3);
        Assert.Equal(new Vector3(0, 0.3f, 0), chip.Transform.LocalPosition);
    }

    [Fact]
    public void A_later_move_wins_even_when_it_ends_first_and_leaves_the_other_axes_alone()
    {
        chip.MoveLocal(new(10, 10, 10), seconds: 1);
        game.Run(seconds: 0.2);
        chip.MoveLocalX(-1, seconds: 0.2f);
        // The second move ends at 0.4 seconds and the first at 1. The first must not take X back
        // in between, though it still brings Y and Z to 10.
        game.Run(seconds: 1);
        Assert.Equal(new Vector3(-1, 10, 10), chip.Transform.LocalPosition);
    }

    [Fact]
    public void A_sequence_plays_its_steps_in_order_however_short_they_are()
    {
        new Sequence(chip)
            .Append(chip.MoveLocalX(1, seconds: 0).Started(() => log.Add("a starts"))
                .Then(() => log.Add($"a ends at {chip.Transform.LocalPosition.X}")))
            .Wait(0)
            .Append(new Sequence(chip).Call(() => log.Add("inner")).Append(chip.MoveLocalX(2, seconds: 0)))
            .Call(() => log.Add($"then at {chip.Transform.LocalPosition.X}"))
            .Append(chip.MoveLocalY(1, seconds: 0.1f).Then(() => log.Add("short")))
            .Join(chip.MoveLocalX(1, seconds: 0.2f).After(0.1).Started(() => log.Add("joined")))
            .Call(() => log.Add("last"))
            .Then(() => log.Add("end"));
        // Steps without length, the inner sequence included, are all done in this one frame.
        game.Frame();
        Assert.Equal(["a starts", "a ends at 1", "inner", "then at 2"], log);
        // The joined move starts with the step beside it, waits 0.1 and takes 0.2 seconds. The
        // step therefore lasts 0.3 seconds, and last is still missing here although the short move
        // is over.
        game.Run(seconds: 0.25);
        Assert.Equal(["short", "joined"], log[4..]);
        game.Run(seconds: 0.1);
        Assert.Equal(["last", "end"], log[6..]);
    }

    [Theory]
    [InlineData("stop", "False", 0f)]
    [InlineData("destroy", "False", 0f)]
    [InlineData("finish", "started,moved,end,True", 1f)]
    public async Task An_ended_sequence_says_how_it_ended(string how, string told, float place)
    {
        var sequence = new Sequence(chip)
            .Wait(1)
            .Append(chip.MoveLocalX(1, seconds: 1).Started(() => log.Add("started")).Then(() => log.Add("moved")))
            .Then(() => log.Add("end"));
        // Half a second is still within the opening wait, so the move has not started. Finishing
        // must run the remaining steps with their callbacks, while stopping or destroying runs
        // none.
        game.Run(seconds: 0.5);
        if (how == "stop") sequence.Stop();
        else if (how == "finish") sequence.Finish();
        else chip.Destroy();
        // Long enough for the whole sequence, so anything still playing would show up in the log
        // or the place.
        game.Run(seconds: 3);
        log.Add((await sequence.Ended).ToString());
        Assert.Equal(told, string.Join(',', log));
        Assert.Equal(place, chip.Transform.LocalPosition.X);
    }

    [Fact]
    public void Nothing_follows_a_step_that_destroys_the_owner()
    {
        // Calls take no time, so the later ones would be due at once. The destroyed owner must
        // hold back both the next call and the end.
        new Sequence(chip).Call(chip.Destroy).Call(() => log.Add("next")).Then(() => log.Add("end"));
        game.Run(seconds: 0.1);
        Assert.Empty(log);
    }

    [Fact]
    public void A_failing_callback_is_reported_and_the_rest_goes_on()
    {
        new Sequence(chip).Call(() => throw new InvalidOperationException("oops")).Append(chip.MoveLocalX(1, seconds: 0));
        chip.ScaleTo(2, seconds: 0);
        game.Frame();
        Assert.Equal("oops", Assert.Single(game.Lines).Text);
        // The step after the failed call still moves the chip, and the separate scaling is not
        // disturbed.
        Assert.Equal((1, 2), (chip.Transform.LocalPosition.X, chip.Transform.LocalScale.X));
    }
}
