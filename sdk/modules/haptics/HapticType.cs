namespace KestRune.HapticFeedback;

/// <summary>The vibrations that have a name.</summary>
public enum HapticType
{
    Selection,
    ImpactLight,
    ImpactMedium,
    ImpactHeavy,
    Success,
    Warning,
    Failure,
    ChipsWon,
}
