namespace Kestrune.AgeVerification;

/// <summary>Years, both bounds included; a missing bound excludes nobody.</summary>
public sealed record AgeRange(int? LowerBound, int? UpperBound);
