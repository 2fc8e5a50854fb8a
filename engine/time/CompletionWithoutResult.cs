namespace Engine;

/// <inheritdoc cref="Completion{T}"/>
[StartsFresh]
public sealed class Completion
{
    readonly TaskCompletionSource source = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Task Task => source.Task;

    public bool IsCompleted => source.Task.IsCompleted;

    /// <inheritdoc cref="Completion{T}.Complete"/>
    public bool Complete() => source.TrySetResult();

    public bool Fail(Exception error) => source.TrySetException(error);

    public bool Cancel() => source.TrySetCanceled();
}
