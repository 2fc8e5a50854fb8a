namespace Kestrune.AgeVerification;

/// <summary>A group of players by age, both bounds included; a missing bound is no limit.</summary>
public sealed record AgeTreatment(string? Label, int? From, int? To);
