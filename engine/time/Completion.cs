namespace Engine;

/// <summary>
/// A task that is completed by a call. Its waiters never run inside that call but with the next posted work, so the code that completes it
/// always finishes first.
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
