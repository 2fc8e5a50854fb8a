using Engine;

namespace Blackjack;

/// <summary>Covers the whole screen while one table is taken away and another one is set up.</summary>
public sealed class UIFadeEffect(Animator animator, Picture cover) : Component
{
    readonly Animator animator = animator;
    readonly Picture cover = cover;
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
        cover.Touchable = true;
        Object.Active = true;
    }

    public void Show() => animator.SetTrigger("Open");

    /// <summary>Uncovers the table, which takes touches as soon as it shows through.</summary>
    public void Hide()
    {
        cover.Touchable = false;
        animator.SetTrigger("Close");
    }

    /// <summary>Called at the end of the animation.</summary>
    public void OpenAnimationComplete() => opened.Complete(true);

    /// <inheritdoc cref="OpenAnimationComplete"/>
    public void CloseAnimationComplete()
    {
        closed.Complete(true);
        Object.Active = false;
    }
}
