namespace Kestrune.AgeVerification;

/// <summary>Whether the system holds that this player may be asked for an age.</summary>
public enum EligibilityStatus
{
    NotAttempted = 0,
    Eligible = 1,
    Ineligible = 2,
    ApiUnavailable = 3,
    Error = 4,
}
