namespace Kestrune.AgeVerification;

/// <summary>What the system learnt when it asked the gate by itself, before the game was up.</summary>
public readonly record struct NativeGateResult(
    string? Jurisdiction,
    GateOutcome Outcome,
    int? HttpStatusCode,
    GateErrorClass ErrorClass,
    long JurisdictionMs,
    long GateMs,
    IReadOnlyList<AgeTreatment>? Treatments = null,
    bool IgnoreIosEligibilityCheck = false)
{
    public IReadOnlyList<AgeTreatment> Treatments { get; } = Treatments ?? [];
}
