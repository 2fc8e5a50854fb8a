namespace Kestrune.AgeVerification;

/// <summary>Who said whether the player may be asked.</summary>
public enum EligibilitySignalSource
{
    None = 0,
    IosAgeRangeService = 1,
    AndroidPlayAgeSignals = 2,
}
