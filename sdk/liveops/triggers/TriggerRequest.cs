using Engine;

namespace KestRune.LiveOps;

/// <summary>The receipt for a queued trigger.</summary>
public sealed class TriggerRequest
{
    readonly Completion<bool> delivered = new();

    /// <summary>Ends when the server has the trigger. It never fails: the client tries until then.</summary>
    public Task<bool> Task => delivered.Task;

    internal void Complete() => delivered.Complete(true);
}
