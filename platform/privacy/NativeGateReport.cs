namespace Platform;

/// <summary>What the age gate told the system. An HTTP status of 0 means no answer.</summary>
public readonly record struct NativeGateReport(
    bool Available, string? Jurisdiction, int Outcome, int HttpStatus, int ErrClass, long JurisdictionMs, long GateMs, string? TreatmentsJson);
