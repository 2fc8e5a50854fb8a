using Engine;

namespace KestRune.LiveOps;

/// <summary>Busy while a handler is at work; others wait for it to be free.</summary>
public sealed class RequestToken
{
    Completion<bool> freed = new();

    public RequestToken(bool completed)
    {
        if (completed) SetFree();
    }

    public Task<bool> Task => freed.Task;

    public bool Free => freed.IsCompleted;

    public void SetBusy() => freed = new();

    public void SetFree() => freed.Complete(true);
}
