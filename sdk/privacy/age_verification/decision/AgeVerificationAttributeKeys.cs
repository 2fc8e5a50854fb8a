/*
 * Holds the keys that AgeVerificationAttributeBuilder writes, so that the text sent to servers is
 * spelled in one place. The treatment, scheme and country keys make up its minimal set; its full
 * set adds the others it uses. Changing a value changes the name that servers receive and leaves
 * attributes already saved by AgeVerificationDecisionStore under the old one.
 */
namespace Kestrune.AgeVerification;

/// <summary>The names under which servers hear of age verification.</summary>
public static class AgeVerificationAttributeKeys
{
    public const string AgeTreatment = "av_age_treatment";
    public const string AgeScheme = "av_age_scheme";
    public const string JurisdictionCountry = "av_jurisdiction_country";
    public const string Platform = "av_platform";
    public const string JurisdictionStatus = "av_jurisdiction_status";
    public const string JurisdictionSource = "av_jurisdiction_source";
    public const string EligibilityStatus = "av_eligibility_status";
    public const string EligibilitySource = "av_eligibility_source";
    /// <summary>
    /// Present only when the platform reported an error code, as is the one for the age signal.
    /// </summary>
    public const string EligibilityErrorCode = "av_eligibility_error_code";
    public const string SignalStatus = "av_signal_status";
    public const string GateOutcome = "av_gate_outcome";
    public const string AgeErrorCode = "av_age_error_code";
    public const string TreatmentMapped = "av_treatment_mapped";
    public const string SchemaVersion = "av_schema_version";
    public const string GateHttpCode = "av_gate_http_code";
    public const string GateErrorClass = "av_gate_error_class";
    public const string PromptShown = "av_prompt_shown";
    public const string PromptOutcome = "av_prompt_outcome";
    public const string DecisionOutcome = "av_decision_outcome";
    public const string DecisionPath = "av_decision_path";
    /// <summary>
    /// The native names replace JurisdictionMs and GateMs when the timings say that the native path
    /// was used; NativePhaseMs is the sum of both.
    /// </summary>
    public const string NativeJurisdictionMs = "av_native_jurisdiction_ms";
    public const string NativeGateMs = "av_native_gate_ms";
    public const string NativePhaseMs = "av_native_phase_ms";
    public const string JurisdictionMs = "av_jurisdiction_ms";
    public const string GateMs = "av_gate_ms";
    public const string EligibilityMs = "av_eligibility_ms";
    public const string AgeMs = "av_age_ms";
    public const string AppTailMs = "av_app_tail_ms";
    public const string Degraded = "av_degraded";
    public const string EligibilityTimedOut = "av_eligibility_timed_out";
    public const string EligibilitySkipped = "av_eligibility_skipped";
    public const string FlowSessionIndex = "av_flow_session_index";
    /// <summary>
    /// Left out while no stage is recorded.
    /// </summary>
    public const string FlowStages = "av_flow_stages";
    /// <summary>
    /// The attribute builder does not write this one, neither in the minimal nor in the full set.
    /// </summary>
    public const string InitWaitMs = "av_init_wait_ms";
}
