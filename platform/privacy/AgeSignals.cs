namespace Platform;

/// <summary>What the system says of the player's age. A bound below 0 is none, and so is the error 0.</summary>
public readonly record struct AgeSignals(int Status, int DeclarationSource, int AgeLower, int AgeUpper, int ErrorCode);
