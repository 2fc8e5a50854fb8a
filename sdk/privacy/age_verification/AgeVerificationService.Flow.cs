/*
 * Carries out one evaluation, each step fed by the ones before: native gate result, stored
 * decision, jurisdiction and gate, eligibility, decision, age, attributes. EvaluateAsync drives
 * them, and a stored decision that still holds ends the run early. The steps write their durations
 * and flags to the shared timings field, from which Conclude has the full attributes built. Errors
 * from the gate client and the eligibility fetch become ordinary results, while cancellation and
 * other exceptions travel up to InitializeInternalAsync.
 */
using Engine;

namespace Kestrune.AgeVerification;

/// <content>The evaluation: where the player is, whether the age matters there, and only then how old the player is.</content>
public sealed partial class AgeVerificationService
{
    public static readonly TimeSpan EligibilityTimeout = TimeSpan.FromSeconds(1);

    FlowTimings timings = new(0);

    /// <summary>The system that the evaluation takes the device for.</summary>
    public Platform Platform { get; init; } = PlatformDataFetcher.CurrentPlatform();

    async Task<AgeVerificationResult> EvaluateAsync(CancellationToken ct)
    {
        // A fresh object restarts the tail clock and drops whatever a cancelled run left behind.
        // Without a counter the session index is 0.
        timings = new FlowTimings(sessionCounter?.Current ?? 0);

        // Before the cache: the country that it names decides whether the cache still holds.
        var native = nativeGateProvider == null ? null : await nativeGateProvider.TryGetResultAsync(ct);
        (timings.NativeUsed, timings.Degraded) = (native != null, nativeGateProvider != null && native == null);
        // A hit returns before any further question is asked. Data is then null, and the full set
        // is the stored one, so it does not describe the timings of this start.
        if (decisionStore != null
            && decisionStore.TryLoad(AgeVerificationAttributeBuilder.SchemaVersion, native?.Jurisdiction, out var minimal, out var full))
        {
            Logger.Info?.Log("Reusing cached AV decision — skipping jurisdiction/gate/eligibility/age flow");
            return new(null, minimal, full);
        }

        // A native result stands in for both the jurisdiction fetch and the gate call. The gate is
        // null only when there is neither a native result nor a gate client, since
        // CallGateSafeAsync never returns null.
        var (jurisdiction, gate) = native is { } known ? TakeNative(known) : await AskGate(ct);
        Mark(AgeVerificationFlowStages.Jurisdiction);
        if (gate != null) Mark(AgeVerificationFlowStages.Gate);

        var eligibility = await ProbeEligibility(gate, ct);
        var decision = AgeVerificationDecisionTable.Decide(gate, eligibility, Platform);
        Logger.Info?.Log($"Decision: {decision}");
        Mark(AgeVerificationFlowStages.Decision);

        var age = await AskAge(decision, gate, ct);
        // The clock is stopped before Conclude builds the attributes, so that AppTailMs stays
        // fixed, and the stages are serialized only after the last Mark, or the age stage would be
        // missing from them.
        timings.StopAppTail();
        timings.FlowStages = flowStages?.Serialize() ?? "";
        return Conclude(new(Platform, jurisdiction, eligibility, RequestFor(jurisdiction), gate, age, decision));
    }

    (JurisdictionSignal, AgeVerificationGateResponse?) TakeNative(NativeGateResult native)
    {
        (timings.JurisdictionMs, timings.GateMs) = (native.JurisdictionMs, native.GateMs);
        Logger.Info?.Log($"Using native gate: jurisdiction={native.Jurisdiction ?? "<null>"} outcome={native.Outcome} "
            + $"http={native.HttpStatusCode} errClass={native.ErrorClass} treatments={native.Treatments.Count} "
            + $"jurisdictionMs={native.JurisdictionMs} gateMs={native.GateMs}");
        return (
            BuildNativeJurisdiction(Platform, native.Jurisdiction),
            new(native.Outcome, native.HttpStatusCode, native.ErrorClass, native.Treatments, native.IgnoreIosEligibilityCheck));
    }

    static JurisdictionSignal BuildNativeJurisdiction(Platform platform, string? country) => JurisdictionSignal.Read(
        platform == Platform.Ios ? JurisdictionSignalSource.IosStorefront : JurisdictionSignalSource.PlayBillingClient, country);

    async Task<(JurisdictionSignal, AgeVerificationGateResponse?)> AskGate(CancellationToken ct)
    {
        // The country must be known before the gate is called, because it is part of the request.
        // An exception from this fetch is not caught here and ends the evaluation.
        var jurisdiction = await TimedAsync("Fetch jurisdiction", ms => timings.JurisdictionMs = ms, () => fetcher.FetchJurisdictionAsync(ct));
        var gate = gateClient is { } client
            ? await TimedAsync("Gate call", ms => timings.GateMs = ms, () => CallGateSafeAsync(client, RequestFor(jurisdiction), ct))
            : null;
        Logger.Info?.Log($"Gate response: outcome={OutcomeOf(gate)}");
        return (jurisdiction, gate);
    }

    static async Task<AgeVerificationGateResponse> CallGateSafeAsync(
        IAgeVerificationGateClient client, AgeVerificationGateRequest request, CancellationToken ct)
    {
        try
        {
            // A null answer is treated like an exception: both become Unknown, so the evaluation
            // goes on instead of failing.
            return await client.CallAsync(request, ct) ?? AgeVerificationGateResponse.Unknown;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Logger.Error?.Log($"Gate client threw — recording as Unknown (no retries): {error}");
            return AgeVerificationGateResponse.Unknown;
        }
    }

    async Task<EligibilitySignal> ProbeEligibility(AgeVerificationGateResponse? gate, CancellationToken ct)
    {
        if (gate is not { Outcome: GateOutcome.Enabled }) return Skip($"gate={OutcomeOf(gate)}");
        if (Platform != Platform.Ios) return Skip($"platform={Platform} (V1 runs eligibility on iOS only)");
        // Set only after the gate and platform checks, so the flag records a skip that the gate
        // asked for, not one for a disabled gate or another platform.
        timings.EligibilitySkipped = gate.IgnoreIosEligibilityCheck;
        if (gate.IgnoreIosEligibilityCheck) return Skip("gate ignore_ios_eligibility_check=true (failing open → Ask)");

        var eligibility = await TimedAsync("Fetch eligibility", ms => timings.EligibilityMs = ms, () => FetchEligibilitySafeAsync(ct));
        Mark(AgeVerificationFlowStages.Eligibility);
        return eligibility;

        static EligibilitySignal Skip(string reason)
        {
            Logger.Info?.Log($"Skipping eligibility — {reason}");
            return new(EligibilityStatus.NotAttempted);
        }
    }

    async Task<EligibilitySignal> FetchEligibilitySafeAsync(CancellationToken ct)
    {
        // Linked to ct, so the caller's cancellation reaches the probe, while a timeout can cancel
        // the probe alone.
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(ct);
        try
        {
            var probe = fetcher.FetchEligibilityAsync(limit.Token);
            // When the probe is first, awaiting it again gives its result at once or rethrows its
            // error into the catch below.
            if (await Waits.FirstOf(probe, RunningGame.Current.Clock.Delay(EligibilityTimeout, ct)) == probe)
            {
                return await probe ?? new(EligibilityStatus.NotAttempted);
            }
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Logger.Error?.Log($"Eligibility fetch threw — treating as Error: {error}");
            return new(EligibilityStatus.Error);
        }

        // Cancelling ct can end the delay too. That must surface as a cancellation and not be
        // recorded as a timeout.
        ct.ThrowIfCancellationRequested();
        // The late probe is told to stop, and nobody waits for its answer any more.
        limit.Cancel();
        Logger.Warning?.Log($"Eligibility fetch timed out after {EligibilityTimeout.TotalMilliseconds}ms — treating as ApiUnavailable");
        timings.EligibilityTimedOut = true;
        return new(EligibilityStatus.ApiUnavailable, EligibilitySignalSource.IosAgeRangeService);
    }

    async Task<AgeSignal?> AskAge(AgeVerificationDecision decision, AgeVerificationGateResponse? gate, CancellationToken ct)
    {
        if (decision != AgeVerificationDecision.Ask)
        {
            Logger.Info?.Log("Skipping age signal fetch — decision = DontAsk");
            return null;
        }

        // Without gates there is nothing to ask the device, but the decision remains Ask, so
        // Conclude still builds the minimal attributes, with a null age signal.
        var gates = IosAgeGateSelector.SelectGates(gate?.Treatments);
        if (gates.Count == 0)
        {
            Logger.Warning?.Log($"Decision=Ask but no age gates derivable from {gate?.Treatments.Count ?? 0} treatment bucket(s) — "
                + "skipping age request (treatment → unknown)");
            return null;
        }

        Logger.Info?.Log($"Age gates derived from treatments: {string.Join(',', gates)}");
        var age = await TimedAsync("Fetch age signal", ms => timings.AgeMs = ms, () => fetcher.FetchAgeSignalAsync(gates, ct));
        // A null signal leaves the stage unmarked, although its duration is already in AgeMs.
        if (age != null) Mark(AgeVerificationFlowStages.AgeSignal);
        return age;
    }

    AgeVerificationResult Conclude(AgeVerificationData data)
    {
        // The two sets hang on different conditions: the minimal one on the decision, the full one
        // on the gate. An Enabled gate with a decision other than Ask therefore gives an empty
        // minimal set and still builds the full one.
        var asks = data.Decision == AgeVerificationDecision.Ask;
        var minimal = asks ? AgeVerificationAttributeBuilder.BuildMinimal(data) : EmptyAttrs;
        Logger.Info?.Log(asks
            ? $"Minimal attributes (decision=Ask): {AgeLog.FormatAttrs(minimal)}"
            : "Minimal set suppressed — decision is not Ask (no av_* on ongoing calls)");

        var required = data.GateResponse is { Outcome: GateOutcome.Enabled };
        var full = required ? AgeVerificationAttributeBuilder.BuildFull(data, timings) : EmptyAttrs;
        Logger.Info?.Log(required
            ? $"Full (init) attributes (gate Enabled): {AgeLog.FormatAttrs(full)}"
            : "Full payload suppressed — gate not Enabled");

        // With an Enabled gate, an age signal of Timeout is not stored, so the next start
        // evaluates again. No signal at all is stored, since null matches none of the listed
        // failures.
        if (IsSettled(data))
        {
            decisionStore?.Save(AgeVerificationAttributeBuilder.SchemaVersion, data.JurisdictionSignal?.CountryCode, minimal, full);
        }

        return new(data, minimal, full);
    }

    /// <summary>A stored decision holds for good, so what may go better at the next start is not stored.</summary>
    static bool IsSettled(AgeVerificationData data) => data.GateResponse?.Outcome switch
    {
        null => true,
        GateOutcome.Enabled => data.AgeSignal?.Status is not (AgeSignalStatus.Error or AgeSignalStatus.Timeout or AgeSignalStatus.ApiUnavailable),

        // A gate that was told no country has said nothing about the player's.
        GateOutcome.Disabled => data.JurisdictionSignal?.CountryCode != null,
        _ => false,
    };

    /// <summary>
    /// EvaluateAsync also calls this for the record, even after a native result or without a
    /// client, so a GateRequest in the data does not prove that AskGate sent one.
    /// </summary>
    AgeVerificationGateRequest RequestFor(JurisdictionSignal jurisdiction) =>
        new(AgeVerificationAttributeBuilder.MapPlatform(Platform), jurisdiction.CountryCode);

    void Mark(string stage) => flowStages?.MarkCompleted(stage, timings.FlowSessionIndex);

    static string OutcomeOf(AgeVerificationGateResponse? gate) => gate?.Outcome.ToString() ?? "<no client>";

    /// <summary>
    /// The duration is captured in the finally block, so a step that throws after 40 ms still
    /// records about 40. Exceptions are logged and rethrown, which leaves it to the caller whether
    /// they end the evaluation.
    /// </summary>
    static async Task<T> TimedAsync<T>(string label, Action<long> capture, Func<Task<T>> step)
    {
        var lap = Lap.Start();
        try
        {
            var result = await step();
            Logger.Info?.Log($"{label}: completed in {lap.Milliseconds}ms");
            return result;
        }
        catch (OperationCanceledException)
        {
            Logger.Warning?.Log($"{label}: cancelled after {lap.Milliseconds}ms");
            throw;
        }
        catch (Exception error)
        {
            Logger.Error?.Log($"{label}: failed after {lap.Milliseconds}ms — {error.GetType().Name}: {error.Message}");
            throw;
        }
        finally
        {
            capture(lap.Milliseconds);
        }
    }
}
