using Engine;
using KestRune;

namespace Blackjack;

/// <summary>
/// One step of what the table shows. It starts with <see cref="Execute"/> and tells once, through <see cref="Finished"/>, that the
/// next one may begin.
/// </summary>
public abstract class BlackjackAction
{
    public event Action<BlackjackAction>? Finished;

    /// <summary>Seconds after which something must have gone wrong. A step that waits for the player takes as long as it takes.</summary>
    public virtual double TimeLimit => 10;

    public abstract void Execute();

    public void FinishExecution() => Finished?.Invoke(this);

    /// <summary>Does the last of the step's work, then finishes. A failure in one part stops neither the other parts nor the table.</summary>
    protected void FinishAfter(params ReadOnlySpan<Action> work)
    {
        foreach (var part in work) part.SafeInvoke();
        FinishExecution();
    }

    /// <summary>Does the step's work, which takes time. Whatever goes wrong in it, the table goes on.</summary>
    protected async void FinishAfter(Func<Task> work)
    {
        try
        {
            await work();
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
        }

        FinishExecution();
    }
}
