/*
 * Carries an outcome along with the details of how it came about; the ready-made answers are new
 * objects at each access.
 */
namespace Kestrune.AgeVerification;

/// <summary>The gate's answer, with the groups into which it sorts players by age.</summary>
public sealed record AgeVerificationGateResponse(
    GateOutcome Outcome,
    int? HttpStatusCode = null,
    GateErrorClass ErrorClass = GateErrorClass.None,
    IReadOnlyList<AgeTreatment>? Treatments = null,
    bool IgnoreIosEligibilityCheck = false)
{
    public static AgeVerificationGateResponse Enabled => new(GateOutcome.Enabled);

    public static AgeVerificationGateResponse Disabled => new(GateOutcome.Disabled);

    public static AgeVerificationGateResponse Unknown => new(GateOutcome.Unknown, ErrorClass: GateErrorClass.Unknown);

    /// <summary>
    /// Replaces the property the record would generate, so that readers get an empty list instead
    /// of null.
    /// </summary>
    public IReadOnlyList<AgeTreatment> Treatments { get; } = Treatments ?? [];
}
