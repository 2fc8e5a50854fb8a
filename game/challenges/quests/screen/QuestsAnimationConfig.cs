using System.Numerics;

namespace Blackjack;

/// <summary>How a quest is seen to pay, from its bar to the balance. Times in seconds.</summary>
public sealed record QuestsAnimationConfig
{
    public float FlyingChipMovementDuration { get; init; } = 0.55f;

    /// <summary>From the start of one chip to that of the next.</summary>
    public float FlyingChipMovementDelay { get; init; } = 0.08f;

    public float FlyingChipScaleDuration { get; init; } = 0.1f;

    public float AfterChipsTransitionDelay { get; init; } = 0.35f;

    /// <summary>The pause before the tick.</summary>
    public float CompleteDuration { get; init; } = 0.3f;

    /// <summary>The fraction of the remaining way that a row glides in a second, at its present speed.</summary>
    public float HierarchyChangeMovementSpeed { get; init; } = 10;

    public float HierarchyChangeMovementRoutineDuration { get; init; } = 2;

    public float AfterTickDelay { get; init; } = 0.15f;

    public float ProgressSliderDuration { get; init; } = 0.6f;

    public Vector3 BalanceAnimationScale { get; init; } = new(1.04f);

    /// <summary>Extra scale for the number alone, on top of that of the whole balance.</summary>
    public Vector3 BalanceAdditiveScale { get; init; } = new(1.1f);

    public float BalanceSortingDuration { get; init; } = 0.2f;

    public float BalanceDelayBeforePunch { get; init; }

    public float BalanceDelayBeforeScaleDown { get; init; } = 0.25f;

    public float BalancePulseGlowDuration { get; init; } = 0.3f;

    public float TutorialFadeDuration { get; init; } = 0.15f;
}
