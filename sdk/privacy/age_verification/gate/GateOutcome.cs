namespace Kestrune.AgeVerification;

/// <summary>Whether the player's age has to be verified.</summary>
public enum GateOutcome
{
    Enabled = 0,
    Disabled = 1,

    /// <summary>No usable answer came.</summary>
    Unknown = 2,
}
