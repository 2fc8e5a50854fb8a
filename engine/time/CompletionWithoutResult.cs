/*
 * Wraps a task that carries no value: the first Complete or Cancel settles it, and later calls
 * return false.
 */
namespace Engine;

/// <inheritdoc cref="Completion{T}"/>
[StartsFresh]
public sealed class Completion
{
    readonly TaskCompletionSource source = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Task Task => source.Task;

    /// <inheritdoc cref="Completion{T}.Complete"/>
    public bool Complete() => source.TrySetResult();

    public bool Cancel() => source.TrySetCanceled();
}
