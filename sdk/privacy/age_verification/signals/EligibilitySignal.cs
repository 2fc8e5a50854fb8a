namespace Kestrune.AgeVerification;

/// <summary>What the system says about whether the player may be asked for an age.</summary>
public sealed record EligibilitySignal(
    EligibilityStatus Status, EligibilitySignalSource Source = EligibilitySignalSource.None, int? PlatformErrorCode = null)
{
    public bool IsEligible => Status == EligibilityStatus.Eligible;
}
