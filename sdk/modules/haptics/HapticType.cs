namespace KestRune.HapticFeedback;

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
