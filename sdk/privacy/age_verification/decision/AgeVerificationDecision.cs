namespace Kestrune.AgeVerification;

/// <summary>Whether the device is asked for the player's age.</summary>
public enum AgeVerificationDecision
{
    DontAsk = 0,
    Ask = 1,
}
