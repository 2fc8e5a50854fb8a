namespace Kestrune.AgeVerification;

/// <summary>The question to the gate: does the age matter on this kind of system, in this country?</summary>
public sealed record AgeVerificationGateRequest(string? Platform, string? Jurisdiction = null);
