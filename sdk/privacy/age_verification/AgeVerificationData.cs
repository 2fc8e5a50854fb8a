namespace Kestrune.AgeVerification;

/// <summary>All that one evaluation has learnt.</summary>
/// <param name="GateResponse">Null when there is no gate to ask.</param>
/// <param name="AgeSignal">Null unless the device was asked for the age.</param>
public sealed record AgeVerificationData(
    Platform Platform,
    JurisdictionSignal? JurisdictionSignal,
    EligibilitySignal? Eligibility,
    AgeVerificationGateRequest? GateRequest,
    AgeVerificationGateResponse? GateResponse,
    AgeSignal? AgeSignal,
    AgeVerificationDecision Decision);
