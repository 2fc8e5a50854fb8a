using Engine;

namespace Blackjack;

/// <summary>Covers the whole screen while one table is taken away and another one is set up.</summary>
public sealed class UIFadeEffect(Animator animator) : Component
{
    readonly Animator animator = animator;
    Completion<bool> opened = new();
    Completion<bool> closed = new();

    /// <summary>Ends when everything is covered.</summary>
    public Task<bool> OpenedTask => opened.Task;

    /// <summary>Ends when nothing is covered any more.</summary>
    public Task<bool> ClosedTask => closed.Task;

    /// <summary>Lets no touch through from now on.</summary>
    public void BlockUI()
    {
        opened = new();
        closed = new();
        Object.Active = true;
    }

    public void Show() => animator.SetTrigger("Open");

    public void Hide() => animator.SetTrigger("Close");

    /// <summary>Called at the end of the animation.</summary>
    public void OpenAnimationComplete() => opened.Complete(true);

    /// <inheritdoc cref="OpenAnimationComplete"/>
    public void CloseAnimationComplete()
    {
        closed.Complete(true);
        Object.Active = false;
    }
}
