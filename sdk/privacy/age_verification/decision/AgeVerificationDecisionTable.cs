namespace Kestrune.AgeVerification;

/// <summary>Asks only where the gate demands it. There, only a clear "ineligible" spares the question.</summary>
public static class AgeVerificationDecisionTable
{
    public static AgeVerificationDecision Decide(AgeVerificationGateResponse? gate, EligibilitySignal? eligibility, Platform platform) =>
        (gate?.Outcome, platform, eligibility?.Status) switch
        {
            (GateOutcome.Enabled, Platform.Ios, not EligibilityStatus.Ineligible) => AgeVerificationDecision.Ask,
            (GateOutcome.Enabled, Platform.Android, _) => AgeVerificationDecision.Ask,
            _ => AgeVerificationDecision.DontAsk,
        };
}
