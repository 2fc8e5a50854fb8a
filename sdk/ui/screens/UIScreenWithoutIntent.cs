using Engine;

namespace KestRune.UI;

/// <summary>
/// Everything that opens and closes on the navigation stack, full screens and popups alike. Whoever opened one can wait for
/// its <see cref="CloseTask"/>.
/// </summary>
public abstract class UIScreenWithoutIntent : Component
{
    protected static readonly int AnimatorTriggerOpen = AnimatorId.Of("Open");
    protected static readonly int AnimatorTriggerClose = AnimatorId.Of("Close");
    protected static readonly int AnimatorStateIdle = AnimatorId.Of("Idle");
    protected static readonly int AnimatorStateClose = AnimatorId.Of("Close");
    protected static readonly int AnimatorStateOff = AnimatorId.Of("Off");

    static readonly TimeSpan LookAgainAfter = TimeSpan.FromMilliseconds(100);

    /// <summary>The screens below stay in sight.</summary>
    public bool Transparent;

    public bool AndroidBackClosesScreen = true;

    /// <summary>The stack or the tab bar that made it.</summary>
    public UIScreenWithoutIntent? Parent;

    public INavigation Navigation = null!;

    protected Animator? animator;

    /// <summary>The result of the close task: true after a choice that confirms.</summary>
    protected bool closeTaskResult;

    readonly Completion<bool> closed = new();

    /// <summary>Another screen stands over it.</summary>
    public bool IsSuspended { get; private set; }

    public Task<bool> CloseTask => closed.Task;

    /// <summary>False for a screen that is switched off: its animation never ends, so nothing may wait for it.</summary>
    bool Moves => animator.Exists() && animator.Object.ActiveInTree;

    /// <summary>Set when the screen is hidden while it still opens.</summary>
    internal bool FinishAnimationsTriggered { get; set; }

    /// <summary>Runs as soon as the screen is off the stack, before its closing animation.</summary>
    public virtual void OnClose()
    {
    }

    public virtual void OnResume() => IsSuspended = false;

    public virtual void OnSuspend() => IsSuspended = true;

    public virtual async Task StartOpenAnimation()
    {
        animator = Get<Animator>();
        if (animator?.Machine == null) return;
        animator.SetTrigger(AnimatorTriggerOpen);
        while (!closed.IsCompleted && !FinishAnimationsTriggered && Moves)
        {
            var state = animator.Current().Id;
            if (state == AnimatorStateIdle || state == AnimatorStateClose) return;
            await Game.Clock.Delay(LookAgainAfter);
        }
    }

    public virtual async Task StartCloseAnimation()
    {
        if (animator?.Machine == null) return;
        animator.SetTrigger(AnimatorTriggerClose);
        while (Moves && animator.Current().Id != AnimatorStateOff) await Game.Clock.Delay(LookAgainAfter);
    }

    /// <summary>Takes the place of the open animation where a screen is to be there at once.</summary>
    public virtual Task SkipOpenAnimation() => Task.CompletedTask;

    /// <summary>Called by the last frame of the close animation.</summary>
    public virtual void CloseAnimationComplete()
    {
    }

    /// <summary>Closes whichever screen is on top.</summary>
    public virtual void Close() => Navigation.Pop().Forget();

    public virtual void OnAndroidBackPressed()
    {
        if (AndroidBackClosesScreen) Close();
    }

    /// <summary>The analytics event for showing this screen; null for none.</summary>
    public virtual UIScreenAnalyticsEvent? ScreenShownEvent() => null;

    internal void CompleteCloseTask() => closed.Complete(closeTaskResult);
}
