/*
 * Checks how delays, awaited tasks, posted work and background threads meet on the main thread of
 * a game whose clock moves only when the test steps it. Continuations resume inside frames, so the
 * tests start async work, step frames and then look at the log or the journal's lines. Because
 * time is stepped, the results can be stated in exact frames and must repeat from run to run.
 */
using Xunit;

namespace Engine.Tests;

public sealed class MainThreadTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly List<string> log = [];

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(250, 15)]
    [InlineData(1000, 60)]
    [InlineData(1001, 61)]
    public void A_delay_ends_in_the_first_frame_at_or_after_its_time(int milliseconds, int frames)
    {
        var ended = 0L;
        SceneObject.Create("Waiting", new Doing(async () =>
        {
            var start = game.Game.Clock.Frame;
            await game.Game.Clock.Delay(milliseconds);
            ended = game.Game.Clock.Frame - start;
        }));
        game.Run(seconds: 2);
        Assert.Equal(frames, ended);
    }

    [Fact]
    public void What_fails_on_another_thread_after_the_end_of_the_game_is_no_news()
    {
        var ended = HeadlessGame.Start();
        ended.Dispose();
        ended.Game.Journal.Exception(new ObjectDisposedException("The connection"));
        Assert.Empty(ended.Lines);
    }

    [Fact]
    public void An_absence_uses_up_a_delay_but_not_one_that_counts_time_awake()
    {
        // After the script the plain delay has seen 1 + 60 + 1.5 seconds and is over, while the
        // awake one has seen only 2.5 of its 3. One more second ends it.
        var (plain, awake) = (game.Game.Clock.Delay(TimeSpan.FromSeconds(3)), game.Game.Clock.DelayAwake(TimeSpan.FromSeconds(3)));
        game.Play("wait 1\npause 60\nwait 1.5");
        Assert.Equal((true, false), (plain.IsCompleted, awake.IsCompleted));
        game.Run(seconds: 1);
        Assert.True(awake.IsCompleted);
    }

    [Fact]
    public void A_loop_that_looks_again_after_each_turn_lets_go_of_the_frame()
    {
        var looks = 0;
        async void Look()
        {
            // The bound keeps a broken yield from hanging the test: a loop that never let go of
            // the frame would stop at 1000.
            while (looks < 1000)
            {
                looks++;
                await Task.Yield();
            }
        }

        Look();
        for (var i = 0; i < 3; i++) game.Frame();
        // One look happens in the call itself, before the first yield, and one in each of the
        // three frames.
        Assert.Equal(4, looks);
    }

    [Fact]
    public void Completing_never_runs_the_waiters_inside_that_call()
    {
        var answer = new Completion<int>();
        async void Waiter() => log.Add($"heard {await answer.Task}");
        Waiter();
        answer.Complete(3);
        log.Add("completed");
        game.Frame();
        // The answer is already there, so this await does not suspend and is heard before later is
        // logged.
        Waiter();
        log.Add("later");
        Assert.Equal(["completed", "heard 3", "heard 3", "later"], log);
    }

    [Fact]
    public void What_fails_is_reported_and_the_frame_goes_on()
    {
        async void Fail()
        {
            await game.Game.Clock.NextFrame();
            throw new InvalidOperationException("task");
        }

        Fail();
        game.Game.Background.Run(() => throw new InvalidOperationException("thread")).Forget();
        // A cancelled task counts as no failure and leaves no line, so three lines are expected
        // from four throws.
        game.Game.Background.Run(() => throw new OperationCanceledException()).Forget();
        SceneObject.Create("Bad", new Doing(() => throw new InvalidOperationException("start")));
        SceneObject.Create("Good", new Doing(() => log.Add("good")));
        for (var i = 0; i < 3; i++) game.Frame();
        // Sorted, because the order in which the failures arrive is not what is tested.
        Assert.Equal(["start", "task", "thread"], game.Lines.Select(line => line.Text).Order());
        Assert.Equal(["good"], log);
    }

    [Fact]
    public void On_a_stepped_clock_no_thread_is_quicker_than_in_another_run()
    {
        game.Game.Background.Run(() => game.Game.MainThread.Post(() => log.Add("another thread"))).Forget();
        // Gives the other thread time to post first. Its work must still run second, so the order
        // does not hang on which thread was faster.
        Thread.Sleep(20);
        game.Game.MainThread.Post(() => log.Add("this thread"));
        game.Frame();
        Assert.Equal(["this thread", "another thread"], log);
    }

    [Fact]
    public void Two_games_with_the_same_seed_play_the_same()
    {
        Assert.Equal(Play(seed: 5), Play(seed: 5));
        Assert.NotEqual(Play(seed: 5), Play(seed: 6));

        static string Play(int seed)
        {
            using var game = HeadlessGame.Start(setup => setup with { Seed = seed });
            var (clock, chance, log) = (game.Game.Clock, game.Game.Chance, new List<string>());
            async void Work(string name)
            {
                for (var i = 0; i < 20; i++)
                {
                    await clock.Delay(chance.Int(100));
                    // The two workers take different real time on the thread. They draw from the
                    // same source of chance, so if that changed their order, the later delays and
                    // ids would differ too.
                    await game.Game.Background.Run(() => Thread.Sleep(name == "a" ? 2 : 0));
                    log.Add($"{name} {clock.Now:O} {chance.Guid()}");
                }
            }

            Work("a");
            Work("b");
            game.Run(seconds: 3);
            // Two workers of 20 rounds make 40 lines. Without this check, two runs cut short could
            // pass as equal.
            Assert.Equal(40, log.Count);
            return string.Join('\n', log);
        }
    }

    sealed class Doing(Action start) : Component
    {
        protected override void OnStart() => start();
    }
}
