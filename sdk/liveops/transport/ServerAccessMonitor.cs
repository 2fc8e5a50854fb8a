/*
 * Turns each reported outcome of a call into answers for those who wait for one: a report
 * completes the result of the first call and then empties the queue of waiters.
 */
using Engine;

namespace KestRune.LiveOps;

/// <inheritdoc/>
public sealed class ServerAccessMonitor : IServerAccessMonitor
{
    readonly Completion<bool> first = new();
    readonly Queue<Completion<bool>> waiting = [];

    public void SetServerAccessed(bool accessed)
    {
        first.Complete(accessed);
        while (waiting.TryDequeue(out var waiter)) waiter.Complete(accessed);
    }

    public Task<bool> CheckServerAccessAsync()
    {
        // Each caller gets a completion of its own, which only a later report ends; outcomes
        // already reported do not count.
        var next = new Completion<bool>();
        waiting.Enqueue(next);
        return next.Task;
    }

    public Task<bool> CheckPreviousServerAccessAsync() => first.Task;
}
