/*
 * Owns the evaluation task and hands its outcome to callers. InitializeAsync starts the run
 * through InitializeInternalAsync and keeps it in initTask, so later calls share it unless it was
 * cancelled. DecorateAsync waits for that run, within a limit if one is given, and copies the
 * minimal or full set of LastResult into the target. It never starts a run itself, so
 * InitializeAsync has to come first for attributes to be added.
 */
using System.Collections.ObjectModel;
using System.Globalization;
using Engine;
using Kestrune.Logging;

namespace Kestrune.AgeVerification;

/// <summary>Runs one evaluation, and hands its attributes to whoever waits for them. The steps are in AgeVerificationService.Flow.cs.</summary>
public sealed partial class AgeVerificationService(
    IAgeVerificationDataFetcher fetcher,
    IAgeVerificationGateClient? gateClient,
    AgeVerificationSessionCounter? sessionCounter = null,
    INativeGateResultProvider? nativeGateProvider = null,
    AgeVerificationFlowStages? flowStages = null,
    AgeVerificationDecisionStore? decisionStore = null) : IAgeVerificationService
{
    readonly IAgeVerificationDataFetcher fetcher = fetcher ?? throw new ArgumentNullException(nameof(fetcher));
    Task<AgeVerificationInitResult>? initTask;

    public static IReadOnlyDictionary<string, string> EmptyAttrs => ReadOnlyDictionary<string, string>.Empty;

    /// <summary>
    /// True as soon as a run has started, even while it is still going; ReadyAsync is what shows
    /// its end.
    /// </summary>
    public bool IsInitialized => Run != null;

    /// <summary>
    /// Set only by an evaluation that succeeds, so after a failed or cancelled run DecorateAsync
    /// finds null and adds nothing.
    /// </summary>
    public AgeVerificationResult? LastResult { get; private set; }

    public IReadOnlyDictionary<string, string> CustomAttributes => LastResult?.CustomAttributes ?? EmptyAttrs;

    public Task ReadyAsync => Run ?? Task.CompletedTask;

    static ILogger Logger => AgeLog.Logger;

    // A cancelled run counts as none, so that the next call starts anew.
    Task<AgeVerificationInitResult>? Run => initTask is { IsCanceled: false } ? initTask : null;

    /// <summary>
    /// Making the default counter advances and saves the number of starts, so a caller that creates
    /// several services in one start should pass a shared counter.
    /// </summary>
    public static IAgeVerificationService Create(
        IAgeVerificationGateClient? gateClient = null, AgeVerificationSessionCounter? sessionCounter = null, bool useDecisionCache = true) =>
        new AgeVerificationService(
            PlatformDataFetcher.Create(),
            gateClient,
            sessionCounter ?? new(),
            NativeGateResultProvider.Create(),
            new AgeVerificationFlowStages(),
            useDecisionCache ? new AgeVerificationDecisionStore() : null);

    public static void PrewarmPlatform() => PlatformDataFetcher.Create().PrewarmJurisdiction();

    /// <summary>
    /// The token of the call that starts the run governs it; a later caller's token is ignored for
    /// as long as that run counts.
    /// </summary>
    public Task<AgeVerificationInitResult> InitializeAsync(CancellationToken ct = default) => Run ?? (initTask = InitializeInternalAsync(ct));

    public async Task DecorateAsync(
        IDictionary<string, string> target,
        TimeSpan? timeout = null,
        string? targetUrl = null,
        bool fullPayload = false,
        CancellationToken ct = default)
    {
        ArgumentNullException.ThrowIfNull(target);
        var suffix = string.IsNullOrEmpty(targetUrl) ? "" : $" for {targetUrl}";
        // Null means that the time ran out, while 0 is a valid wait and goes on.
        if (await WaitForRun(timeout, suffix, ct) is not { } waited) return;
        if (LastResult is not { } result)
        {
            Logger.Info?.Log($"DecorateAsync: no attributes available — target unchanged{suffix}");
            return;
        }

        var (attributes, set) = fullPayload ? (result.InitCustomAttributes, "full") : (result.CustomAttributes, "minimal");
        foreach (var (key, value) in attributes) target[key] = value;
        // Written for the full set even when that set is empty: a wait of 250 ms gives "250", a
        // finished run "0".
        if (fullPayload) target[AgeVerificationAttributeKeys.InitWaitMs] = waited.ToString(CultureInfo.InvariantCulture);
        Logger.Info?.Log($"DecorateAsync: applied {attributes.Count} {set} attributes{suffix}: {AgeLog.FormatAttrs(attributes)}");
    }

    /// <summary>The milliseconds that it took; null when the time ran out.</summary>
    async Task<long?> WaitForRun(TimeSpan? timeout, string suffix, CancellationToken ct)
    {
        // Also taken when no run was started or the last one was cancelled; the caller's check of
        // LastResult then decides.
        if (Run is not { IsCompleted: false } run)
        {
            Logger.Info?.Log($"DecorateAsync: age verification init already complete — 0ms wait{suffix}");
            return 0;
        }

        var wait = Lap.Start();
        if (timeout is not { } limit)
        {
            await run;
        }
        else if (await Waits.FirstOf(run, RunningGame.Current.Clock.Delay(limit, ct)) != run)
        {
            Logger.Warning?.Log(
                $"DecorateAsync: timeout after {limit.TotalMilliseconds}ms — proceeding without age verification attributes{suffix}");
            return null;
        }

        Logger.Info?.Log($"DecorateAsync: blocked {wait.Milliseconds}ms waiting for age verification init{suffix}");
        return wait.Milliseconds;
    }

    async Task<AgeVerificationInitResult> InitializeInternalAsync(CancellationToken ct)
    {
        try
        {
            LastResult = await EvaluateAsync(ct);
            return AgeVerificationInitResult.Success(LastResult.Value);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // Such a failure becomes a normally completed task, which Run keeps, so later calls
            // get the same failure and do not retry. Cancellation bypasses this catch, so that the
            // task ends cancelled and the next call can start anew.
            Logger.Error?.Log($"InitializeAsync threw: {error}");
            return AgeVerificationInitResult.Failure(
                AgeVerificationInitResult.UnexpectedFailureCode, AgeVerificationInitResult.SourceUnknown, error.Message);
        }
    }
}
