namespace Engine;

/// <summary>A running sequence of steps with waits between them. Another routine can wait for its end.</summary>
[StartsFresh]
public sealed class Routine : Wait
{
    readonly IEnumerator<Wait?> steps;
    Wait? wait;
    double waitEnd;
    long lastFrame = -1;

    internal Routine(Component owner, IEnumerator<Wait?> steps)
    {
        Owner = owner;
        this.steps = steps;
    }

    public bool Ended { get; private set; }

    internal Component Owner { get; }

    public void Stop() => Ended = true;

    internal override bool IsOver(GameClock clock, double end) => Ended;

    /// <summary>Plays on to the next wait, once a frame at most.</summary>
    internal void Advance(RunningGame game)
    {
        if (Ended || lastFrame == game.Clock.Frame) return;
        try
        {
            if (wait?.IsOver(game.Clock, waitEnd) == false) return;
            lastFrame = game.Clock.Frame;
            if (!steps.MoveNext())
            {
                Ended = true;
                return;
            }

            wait = steps.Current;
            waitEnd = wait?.EndFromNow(game.Clock) ?? 0;
        }
        catch (Exception error)
        {
            Ended = true;
            game.Journal.Exception(error);
        }
    }
}
