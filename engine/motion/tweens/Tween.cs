namespace Engine;

/// <summary>
/// A change that takes time. It runs on game time, also while its object is switched off, and ends without its completion call when its
/// owner is destroyed. Once added to a <see cref="Sequence"/>, it runs only there.
/// </summary>
[StartsFresh]
public abstract class Tween
{
    readonly RunningGame game = RunningGame.Current;
    readonly IPlaced owner;
    Completion<bool>? ending;
    Action? started;
    Action? step;
    Action? then;

    private protected Tween(IPlaced owner)
    {
        this.owner = owner;
        StartedAt = game.Clock.GameSeconds;
        game.Tweens.Add(this);
    }

    enum Stage
    {
        Waiting,
        Running,
        Finished,
        Interrupted,
    }

    /// <summary>Not over yet; its delay counts too.</summary>
    public bool IsPlaying => !IsOver && !owner.Destroyed;

    /// <summary>It came to its end; false while it runs and when it was interrupted.</summary>
    public bool Finished => Now == Stage.Finished;

    /// <summary>Ends with the tween: true when it came to its end, false when it was stopped or lost its owner.</summary>
    public Task<bool> Ended
    {
        get
        {
            ending ??= new Completion<bool>();
            if (IsOver) ending.Complete(Finished);
            return ending.Task;
        }
    }

    /// <summary>In seconds, the delay included.</summary>
    public double Length => Delay + OwnLength;

    internal double StartedAt { get; }

    internal bool InSequence { get; private set; }

    internal bool IsOver => Now is Stage.Finished or Stage.Interrupted;

    private protected RunningGame Game => game;

    private protected abstract double OwnLength { get; }

    /// <summary>Checked after every callback, which may have stopped the tween or destroyed its owner.</summary>
    private protected bool Running => Now == Stage.Running && !owner.Destroyed;

    double Delay { get; set; }

    Stage Now { get; set; }

    /// <summary>Leaves everything as it is now, without the completion call.</summary>
    public void Stop() => End(Stage.Interrupted);

    /// <summary>Jumps to the end, with all calls on the way.</summary>
    public void Finish() => PlayTo(Length);

    internal void SetDelay(double seconds) => Delay = seconds;

    internal void OnStarted(Action call) => started += call;

    internal void OnStep(Action call) => step += call;

    internal void OnFinished(Action call) => then += call;

    internal void TakeIntoSequence()
    {
        if (InSequence) throw new InvalidOperationException("This tween is part of a sequence already.");
        if (Now != Stage.Waiting) throw new InvalidOperationException("This tween has started: give it to its sequence where it is made.");
        InSequence = true;
    }

    /// <summary>Shows how things stand this many seconds after its start, delay included.</summary>
    internal void PlayTo(double time)
    {
        if (IsOver) return;
        if (owner.Destroyed)
        {
            Stop();
            return;
        }

        if (time < Delay - GameClock.Allowance) return;
        try
        {
            if (Now == Stage.Waiting)
            {
                Now = Stage.Running;
                Begin();
                Tell(started);
            }

            if (!Running) return;
            var over = time >= Length - GameClock.Allowance;
            Show(over ? OwnLength : Math.Max(0, time - Delay));
            Tell(step);
            if (over && Running) End(Stage.Finished);
        }
        catch (Exception error)
        {
            game.Journal.Exception(error);
            Stop();
        }
    }

    private protected abstract void Begin();

    private protected abstract void Show(double time);

    private protected virtual void Leave()
    {
    }

    private protected void Tell(Action? call)
    {
        try
        {
            call?.Invoke();
        }
        catch (Exception error)
        {
            game.Journal.Exception(error);
        }
    }

    void End(Stage stage)
    {
        if (IsOver) return;
        Now = stage;
        Leave();
        if (stage == Stage.Finished) Tell(then);
        ending?.Complete(stage == Stage.Finished);
    }
}
