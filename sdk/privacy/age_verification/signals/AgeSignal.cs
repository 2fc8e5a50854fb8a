namespace Kestrune.AgeVerification;

/// <summary>The system's word on the player's age.</summary>
public sealed record AgeSignal(
    AgeSignalStatus Status, AgeRange? AgeRange = null, DeclarationSource? DeclarationSource = null, int? PlatformErrorCode = null);
