namespace Platform;

/// <summary>What the system says of the player's age. A bound below 0 means unknown, and an error code of 0 no error.</summary>
public readonly record struct AgeSignals(int Status, int DeclarationSource, int AgeLower, int AgeUpper, int ErrorCode);
