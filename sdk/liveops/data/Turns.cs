using Engine;

namespace KestRune.LiveOps;

/// <summary>Runs pieces of work one at a time, in order. One that fails does not hold up the others.</summary>
sealed class Turns
{
    Task last = Task.CompletedTask;

    public async Task<T> Take<T>(Func<Task<T>> work)
    {
        var mine = new Completion();
        (var before, last) = (last, mine.Task);
        try
        {
            await before;
            return await work();
        }
        finally
        {
            mine.Complete();
        }
    }
}
