/*
 * Builds the attributes from whatever part of an evaluation exists, reading null data as "not
 * attempted", "none" or "unknown". BuildMinimal gives treatment, scheme and country; BuildFull
 * starts from the same three and adds statuses, error codes, the decision and, if given, timings.
 * Both get the treatment through Matched, which compares the gate's treatments with the age range
 * only after a successful age signal. Nothing is kept between calls, and each call makes a new
 * dictionary. Enum values become text by their member names, so renaming a member changes what
 * servers receive.
 */
using System.Globalization;
using System.Text;
using Keys = Kestrune.AgeVerification.AgeVerificationAttributeKeys;

namespace Kestrune.AgeVerification;

/// <summary>Turns an evaluation into the text attributes that servers get. Each missing value has a fixed word.</summary>
public static class AgeVerificationAttributeBuilder
{
    public const int SchemaVersion = 3;
    public const string TreatmentUnknown = "Unknown";
    public const string TreatmentA = "A";
    public const string TreatmentB = "B";
    public const string TreatmentC = "C";
    public const string TreatmentD = "D";

    const string Unknown = "unknown";

    public static IReadOnlyDictionary<string, string> BuildMinimal(AgeVerificationData? data) => Minimal(data);

    public static IReadOnlyDictionary<string, string> BuildFull(AgeVerificationData? data, FlowTimings? timings)
    {
        var (jurisdiction, eligibility, gate, age) = (data?.JurisdictionSignal, data?.Eligibility, data?.GateResponse, data?.AgeSignal);
        var platform = data?.Platform ?? Platform.Other;
        var outcome = Word(gate?.Outcome ?? GateOutcome.Unknown);
        // Minimal returns a fresh dictionary, so the entries below can be added without touching a
        // set that was handed out earlier.
        var set = Minimal(data);
        set[Keys.Platform] = MapPlatform(platform);
        set[Keys.JurisdictionStatus] = Word(jurisdiction?.Status ?? JurisdictionSignalStatus.NotAttempted);
        set[Keys.JurisdictionSource] = Word(jurisdiction?.Source ?? JurisdictionSignalSource.None);
        set[Keys.EligibilityStatus] = Word(eligibility?.Status ?? EligibilityStatus.NotAttempted);
        set[Keys.EligibilitySource] = Word(eligibility?.Source ?? EligibilitySignalSource.None);
        // Error and HTTP codes have no word for "missing": without a value the key is left out,
        // here and below.
        if (eligibility?.PlatformErrorCode is { } eligibilityError) set[Keys.EligibilityErrorCode] = Number(eligibilityError);
        set[Keys.SignalStatus] = Word(age?.Status ?? AgeSignalStatus.NotAttempted);
        set[Keys.GateOutcome] = outcome;
        if (age?.PlatformErrorCode is { } ageError) set[Keys.AgeErrorCode] = Number(ageError);
        set[Keys.TreatmentMapped] = Flag(MapTreatmentMapped(data));
        set[Keys.SchemaVersion] = Number(SchemaVersion);
        if (gate?.HttpStatusCode is { } http) set[Keys.GateHttpCode] = Number(http);
        set[Keys.GateErrorClass] = MapErrorClass(gate?.ErrorClass ?? GateErrorClass.None);
        // The "or" belongs to the pattern, so this reads as iOS and (Success or Declined). On
        // another platform it is FALSE, whatever the status.
        set[Keys.PromptShown] = Flag(platform == Platform.Ios && age?.Status is AgeSignalStatus.Success or AgeSignalStatus.Declined);
        set[Keys.PromptOutcome] = MapPromptOutcome(platform, age);
        set[Keys.DecisionOutcome] = data?.Decision == AgeVerificationDecision.Ask ? "ask" : "not_ask";
        // One line that sums up the decision, such as "j=US;g=enabled;e=TRUE;t=unknown". A missing
        // country leaves "j=" empty here, while the attribute for the country says "unknown".
        set[Keys.DecisionPath] = $"j={jurisdiction?.CountryCode};g={outcome};e={MapEligibility(eligibility?.Status)};t={MapTreatmentLower(data)}";
        if (timings != null) AddTimings(set, timings);
        return set;
    }

    public static string MapTreatment(AgeVerificationData? data) => Matched(data)?.Label ?? TreatmentUnknown;

    public static string MapTreatmentLower(AgeVerificationData? data) => MapTreatment(data).ToLowerInvariant();

    /// <summary>False only when the player's age is known and the gate has no treatment for it.</summary>
    public static bool MapTreatmentMapped(AgeVerificationData? data) => SharedRange(data) == null || Matched(data) != null;

    /// <summary>
    /// A number without a matching enum member would print as digits, and providers cast plain
    /// integers to this type. IsDefined turns such a value into "unknown".
    /// </summary>
    public static string MapScheme(DeclarationSource? source) => source is { } known && Enum.IsDefined(known) ? Word(known) : Unknown;

    public static string MapJurisdictionCountry(AgeVerificationData? data) =>
        data?.JurisdictionSignal?.CountryCode is { Length: > 0 } country ? country : Unknown;

    public static string MapPlatform(Platform platform) => Word(Enum.IsDefined(platform) ? platform : Platform.Other);

    public static string MapErrorClass(GateErrorClass errorClass) => Enum.IsDefined(errorClass) ? Word(errorClass) : Unknown;

    /// <summary>
    /// The middle case takes in each status from Declined to ApiUnavailable by number, so the order
    /// of AgeSignalStatus matters: a member added between them gets its own word here, one outside
    /// them gives "not_shown".
    /// </summary>
    public static string MapPromptOutcome(Platform platform, AgeSignal? ageSignal) => (platform, ageSignal?.Status) switch
    {
        (Platform.Ios, AgeSignalStatus.Success) => "shared",
        (Platform.Ios, >= AgeSignalStatus.Declined and <= AgeSignalStatus.ApiUnavailable and { } status) => Word(status),
        _ => "not_shown",
    };

    /// <summary>
    /// The two clear answers become TRUE and FALSE and the rest keep their words, so null gives
    /// "not_attempted" and an undefined number "unknown".
    /// </summary>
    public static string MapEligibility(EligibilityStatus? status) => (status ?? EligibilityStatus.NotAttempted) switch
    {
        EligibilityStatus.Eligible => Flag(true),
        EligibilityStatus.Ineligible => Flag(false),
        var other => Enum.IsDefined(other) ? Word(other) : Unknown,
    };

    /// <summary>
    /// Puts an underscore before a capital only if the character before it is not one. "HttpError"
    /// becomes "http_error", but a run of capitals stays together: "ABTest" becomes "abtest".
    /// </summary>
    public static string ToSnakeCase(string text)
    {
        var snake = new StringBuilder();
        for (var i = 0; i < text.Length; i++)
        {
            if (i > 0 && char.IsUpper(text[i]) && !char.IsUpper(text[i - 1])) snake.Append('_');
            snake.Append(char.ToLowerInvariant(text[i]));
        }

        return snake.ToString();
    }

    static Dictionary<string, string> Minimal(AgeVerificationData? data) => new()
    {
        [Keys.AgeTreatment] = MapTreatmentLower(data),
        [Keys.AgeScheme] = MapScheme(data?.AgeSignal?.DeclarationSource),
        [Keys.JurisdictionCountry] = MapJurisdictionCountry(data),
    };

    static void AddTimings(Dictionary<string, string> set, FlowTimings timings)
    {
        // The same two measurements go out under native or plain names, never both. Only the
        // native names come with a sum of the two.
        set[timings.NativeUsed ? Keys.NativeJurisdictionMs : Keys.JurisdictionMs] = Number(timings.JurisdictionMs);
        set[timings.NativeUsed ? Keys.NativeGateMs : Keys.GateMs] = Number(timings.GateMs);
        if (timings.NativeUsed) set[Keys.NativePhaseMs] = Number(timings.JurisdictionMs + timings.GateMs);
        set[Keys.EligibilityMs] = Number(timings.EligibilityMs);
        set[Keys.AgeMs] = Number(timings.AgeMs);
        set[Keys.AppTailMs] = Number(timings.AppTailMs);
        set[Keys.Degraded] = Flag(timings.Degraded);
        set[Keys.EligibilityTimedOut] = Flag(timings.EligibilityTimedOut);
        set[Keys.EligibilitySkipped] = Flag(timings.EligibilitySkipped);
        set[Keys.FlowSessionIndex] = Number(timings.FlowSessionIndex);
        if (timings.FlowStages != "") set[Keys.FlowStages] = timings.FlowStages;
    }

    /// <summary>
    /// A range that comes with any other status is ignored, so it can neither select a treatment
    /// nor count as unmapped.
    /// </summary>
    static AgeRange? SharedRange(AgeVerificationData? data) => data?.AgeSignal is { Status: AgeSignalStatus.Success } age ? age.AgeRange : null;

    static AgeTreatment? Matched(AgeVerificationData? data) => AgeTreatmentMatcher.Match(data?.GateResponse?.Treatments, SharedRange(data));

    static string Word(Enum value) => ToSnakeCase(value.ToString());

    /// <summary>
    /// Clamps to the range of int instead of wrapping: 3,000,000,000 ms goes out as 2147483647. The
    /// invariant culture keeps the digits and sign the same on every device.
    /// </summary>
    static string Number(long value) => int.CreateSaturating(value).ToString(CultureInfo.InvariantCulture);

    static string Flag(bool value) => value ? "TRUE" : "FALSE";
}
