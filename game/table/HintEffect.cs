using Engine;

namespace Blackjack;

/// <summary>Lets a button glow, so that the player sees what the charts advise.</summary>
public sealed class HintEffect(Animator animator) : Component
{
    readonly Animator animator = animator;

    public void Play() => animator.SetTrigger("Hint");

    public void Stop() => animator.SetTrigger("StopHint");
}
