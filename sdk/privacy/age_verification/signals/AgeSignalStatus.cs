namespace Kestrune.AgeVerification;

/// <summary>How asking for the age went.</summary>
public enum AgeSignalStatus
{
    NotAttempted = 0,
    Success = 1,
    Unknown = 2,
    Declined = 3,
    Error = 4,
    Timeout = 5,
    ApiUnavailable = 6,
}
