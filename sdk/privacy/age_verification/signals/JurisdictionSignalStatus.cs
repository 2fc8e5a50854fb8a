namespace Kestrune.AgeVerification;

/// <summary>Whether the player's country is known.</summary>
public enum JurisdictionSignalStatus
{
    NotAttempted = 0,
    Available = 1,
    Unavailable = 2,
}
