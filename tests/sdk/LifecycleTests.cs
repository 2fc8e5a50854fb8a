/*
 * Checks how SDKCore's lifecycle helper reports pauses, focus and frames, and that a PerGame
 * service can be replaced. The helper needs InitSceneObject before it can run routines or hear
 * from the game. Time passes only as the game is run, so the expected durations follow from the
 * Run calls.
 */
using Engine;
using KestRune;
using Xunit;

namespace Tests.Sdk;

public sealed class LifecycleTests
{
    [Fact]
    public void A_pause_is_told_when_it_ends_and_counts_while_it_lasts()
    {
        using var game = HeadlessGame.Start();
        var helper = SDKCore.LifecycleHelper;
        // Before InitSceneObject there is nothing to run a routine on, and the call answers null
        // instead of throwing.
        Assert.Null(helper.StartRoutine(Steps()));
        SDKCore.InitSceneObject();

        var told = new List<string>();
        helper.OnApplicationPauseEvent += (paused, seconds) => told.Add($"{(paused ? "paused" : "resumed")} {seconds:0}");
        helper.OnApplicationFocusEvent += focused => told.Add(focused ? "focus" : "no focus");
        game.Game.Lifecycle.SetPaused(true);
        game.Run(seconds: 30);
        // Read while the game is still paused, so the running pause is already counted.
        Assert.Equal(30, helper.TotalPauseTime, 0.1f);
        game.Game.Lifecycle.SetPaused(false);
        game.Run(seconds: 5);

        // Focus goes before the pause begins and returns after it ends. The length is told only on
        // resuming, so "paused" carries 0.
        Assert.Equal(["no focus", "paused 0", "resumed 30", "focus"], told);
        Assert.Equal(30, helper.TotalPauseTime, 0.1f);
        // Counts from the loss of focus and is not reset when focus returns: 30 seconds of pause
        // and 5 after it.
        Assert.Equal(35, helper.TimeFromLastUnfocus, 0.1f);
    }

    [Fact]
    public void A_slow_frame_is_told_at_its_full_length()
    {
        using var game = HeadlessGame.Start();
        SDKCore.InitSceneObject();
        var told = 0f;
        SDKCore.LifecycleHelper.OnUpdate += seconds => told = seconds;
        game.FrameTime = TimeSpan.FromSeconds(0.5);
        game.Frame();
        Assert.Equal(0.5f, told);
    }

    [Fact]
    public void Setting_a_service_does_not_make_the_usual_one()
    {
        using var game = HeadlessGame.Start();
        // The factory throws, so the test fails if setting or reading the value ever calls it.
        var service = new PerGame<string>(() => throw new InvalidOperationException()) { Value = "own" };
        Assert.Equal("own", service.Value);
    }

    static IEnumerator<Wait?> Steps()
    {
        yield return null;
    }
}
