namespace Platform;

/// <summary>A phone may ask the age gate while the game is still loading. A desktop does not, unless a tester says what came of it.</summary>
public static class AgeVerificationGateNative
{
    public static readonly Answer<int?> Outcome =
        new("native_gate", "the system has asked the age gate: 0 required, 1 not, 2 no answer, -1 no result; it has not", () => null);

    public static readonly Answer<string> Treatments = new(
        "native_gate_treatments",
        "the groups by age that it heard of, as JSON; child, teen and adult",
        () => """{"child":{"to":12},"teen":{"from":13,"to":17},"adult":{"from":18}}""");

    public static bool IsStarted => Outcome.Value != null;

    public static void GetResult(Action<NativeGateReport> onResult)
    {
        const int NoAnswer = 2, TimedOut = 1;
        var (outcome, seconds) = (Outcome.Value ?? -1, AgeVerificationBridge.Delay.Value);
        var (http, error) = outcome == NoAnswer ? (0, TimedOut) : (200, 0);
        var country = AgeVerificationBridge.Country.Value.ToUpperInvariant();
        var report = new NativeGateReport(outcome >= 0, country, outcome, http, error, 0, (long)(seconds * 1000), Treatments.Value);
        LateAnswer.Call(seconds, () => onResult(report));
    }
}
