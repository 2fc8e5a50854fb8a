namespace Kestrune.AgeVerification;

/// <summary>What the system says about the player's age.</summary>
public sealed record AgeSignal(
    AgeSignalStatus Status, AgeRange? AgeRange = null, DeclarationSource? DeclarationSource = null, int? PlatformErrorCode = null);
