using System.Numerics;

namespace Blackjack;

/// <summary>How the balance shows that a quest has paid. Times in seconds.</summary>
public sealed record QuestsAnimationConfig
{
    public Vector3 BalanceAnimationScale { get; init; } = new(1.1f);

    /// <summary>Of the number alone, on top of the rest.</summary>
    public Vector3 BalanceAdditiveScale { get; init; } = new(1.2f);

    public float BalanceSortingDuration { get; init; } = 0.2f;

    public float BalanceDelayBeforePunch { get; init; } = 0.1f;

    public float BalanceDelayBeforeScaleDown { get; init; } = 0.35f;

    public float BalancePulseGlowDuration { get; init; } = 0.25f;
}
