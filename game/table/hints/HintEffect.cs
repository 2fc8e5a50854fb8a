using Engine;

namespace Blackjack;

/// <summary>Lets a button shine, so that the player sees what the charts advise. Gold draws the eye, so no other decision wears it.</summary>
public sealed class HintEffect(Animator animator, ControlSkin button) : Component
{
    readonly Animator animator = animator;
    readonly ControlSkin button = button;

    /// <summary>A hidden button ignores the hint, or it would still shine when it comes back for another hand.</summary>
    public void Play()
    {
        if (!Object.ActiveInTree) return;
        button.Look = Game.Style.Looks.PrimaryButton;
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
        button.Look = Game.Style.Looks.QuietButton;
        animator.ResetTrigger(HintMotion.Hint);
    }
}
