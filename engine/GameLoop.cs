namespace Engine;

/// <summary>What happens in a frame, in order. The window and the tests run the same loop.</summary>
public sealed class GameLoop
{
    /// <summary>Seconds of the game's own time between two fixed steps.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>After a hitch the game goes on where it was, instead of jumping ahead.</summary>
    internal static readonly TimeSpan LongestGameFrame = TimeSpan.FromSeconds(0.1);

    readonly RunningGame game;
    readonly Action[] turns;
    double fixedTime;

    public GameLoop(RunningGame game)
    {
        this.game = game;
        var callbacks = game.Scenes.Callbacks;
        turns =
        [
            game.Screen.TellResized,
            game.Canvases.HandleInput,
            callbacks.StartNew,
            RunFixedSteps,
            () => callbacks.Run(LifeCall.Update),
            game.Animators.Run,
            game.Tweens.Run,
            game.Routines.Run,

            game.Background.DeliverFinished,
            game.Clock.EndDueDelays,
            game.MainThread.RunPosted,

            callbacks.StartNew,
            () => callbacks.Run(LifeCall.LateUpdate),
            game.Canvases.LayOut,
            game.Sounds.Run,
            () => game.Graphics.Draw(game),
            callbacks.FinishDestroyed,
            game.Settings.SaveWhenDue,
            game.Files.Unsaved.TryAgainWhenDue,
            game.Input.EndFrame,
        ];
    }

    public void Frame(TimeSpan elapsed)
    {
        using var _ = game.Enter();
        if (elapsed > Lifecycle.LongestFrame) elapsed = SleepThrough(elapsed);
        game.Clock.Advance(elapsed, elapsed < LongestGameFrame ? elapsed : LongestGameFrame);
        foreach (var turn in turns)
        {
            try
            {
                turn();
            }
            catch (Exception error)
            {
                game.Journal.Exception(error);
            }
        }
    }

    /// <summary>
    /// Turns a long gap between frames (the machine slept) into a pause and a resume. Returns the time that is left for the frame.
    /// </summary>
    TimeSpan SleepThrough(TimeSpan absence)
    {
        game.Lifecycle.SetPaused(true);
        game.Lifecycle.ComeBack(absence);
        return TimeSpan.Zero;
    }

    void RunFixedSteps()
    {
        for (fixedTime += game.Clock.FrameSeconds; fixedTime >= FixedStep; fixedTime -= FixedStep)
        {
            game.Scenes.Callbacks.Run(LifeCall.FixedStep);
        }
    }
}
