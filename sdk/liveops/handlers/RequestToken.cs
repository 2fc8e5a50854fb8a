using Engine;

namespace KestRune.LiveOps;

/// <summary>Busy while a handler is at work; others wait for it to be free.</summary>
public sealed class RequestToken
{
    Completion<bool> freed = new();
    Completion opened = new();

    public RequestToken(bool completed)
    {
        if (completed) SetFree();
    }

    public Task<bool> Task => freed.Task;

    public bool Free => freed.IsCompleted;

    /// <summary>Ends when the calls that this one goes before need not wait any longer.</summary>
    public Task WayIsOpen => opened.Task;

    public void SetBusy() => (freed, opened) = (new(), new());

    /// <summary>The handler stays busy, but keeps no other one back.</summary>
    public void LetOthersPass() => opened.Complete();

    public void SetFree()
    {
        freed.Complete(true);
        LetOthersPass();
    }
}
