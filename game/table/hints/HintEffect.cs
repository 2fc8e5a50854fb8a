using Engine;

namespace Blackjack;

/// <summary>Lets a button shine, so that the player sees what the charts advise.</summary>
public sealed class HintEffect(Animator animator) : Component
{
    readonly Animator animator = animator;

    public bool Shines { get; private set; }

    /// <summary>A hidden button ignores the hint, or it would still shine when it comes back for another hand.</summary>
    public void Play()
    {
        if (!Object.ActiveInTree) return;
        Shines = true;
        animator.SetTrigger(HintMotion.Hint);
    }

    public void Stop()
    {
        Withdraw();
        animator.SetTrigger(HintMotion.StopHint);
    }

    protected override void OnDisabled() => Withdraw();

    // A renewed hint waits for the old one to fade, and may not have begun yet.
    void Withdraw()
    {
        Shines = false;
        animator.ResetTrigger(HintMotion.Hint);
    }
}
