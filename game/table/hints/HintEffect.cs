using Engine;

namespace Blackjack;

/// <summary>Lets a button shine, so that the player sees what the charts advise.</summary>
public sealed class HintEffect(Animator animator) : Component
{
    readonly Animator animator = animator;

    public void Play() => animator.SetTrigger(HintMotion.Hint);

    public void Stop() => animator.SetTrigger(HintMotion.StopHint);
}
