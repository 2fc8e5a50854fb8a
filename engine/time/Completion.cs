namespace Engine;

/// <summary>
/// A task that somebody completes by hand. Completing never runs the waiters inside that call: they run at the next turn
/// for posted work, so the code that completes always finishes first.
/// </summary>
[StartsFresh]
public sealed class Completion<T>
{
    readonly TaskCompletionSource<T> source = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Task<T> Task => source.Task;

    public bool IsCompleted => source.Task.IsCompleted;

    /// <summary>False when it was completed before.</summary>
    public bool Complete(T result) => source.TrySetResult(result);

    public bool Fail(Exception error) => source.TrySetException(error);

    public bool Cancel() => source.TrySetCanceled();
}
