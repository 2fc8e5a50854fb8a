/*
 * Asks the native gate for the result it has and turns its report into a NativeGateResult, or null
 * when there is none to use. TryGetResultAsync hands Ask to PluginRequest, which supplies the
 * callback and awaits it. Ask answers with null at once if the gate was not started, and otherwise
 * passes the report through OnResult. An exception thrown while asking is logged and also ends as
 * null.
 */
using Platform;

namespace Kestrune.AgeVerification;

/// <summary>Fetches what the gate told the system, if the system has asked it.</summary>
public sealed class AndroidNativeGateResultProvider : INativeGateResultProvider
{
    public Task<NativeGateResult?> TryGetResultAsync(CancellationToken ct = default) => PluginRequest.Ask<NativeGateResult?>(
        Ask,
        static error =>
        {
            AgeLog.Logger.Error?.Log($"AndroidNativeGateResultProvider JNI call threw → managed fallback: {error}");
            return null;
        },
        ct);

    static void Ask(Action<NativeGateResult?> answer)
    {
        if (AgeVerificationGateNative.IsStarted)
        {
            AgeVerificationGateNative.GetResult(report => answer(OnResult(report)));
            return;
        }

        AgeLog.Logger.Info?.Log("AndroidNativeGateResultProvider: native gate not started → managed fallback");
        answer(null);
    }

    static NativeGateResult? OnResult(NativeGateReport report)
    {
        var (available, jurisdiction, outcome, http, errorClass, jurisdictionMs, gateMs, treatments) = report;
        AgeLog.Logger.Info?.Log($"AndroidNativeGateResultProvider: native result available={available} "
            + $"jurisdiction={jurisdiction} outcome={outcome} http={http} "
            + $"errClass={errorClass} jurisdictionMs={jurisdictionMs} gateMs={gateMs} treatments={treatments ?? "<null>"}");
        if (!available) return null;
        // An empty jurisdiction and an http of zero or less become null: 200 stays 200, while 0
        // gives no status code.
        return new(
            jurisdiction is "" ? null : jurisdiction,
            (GateOutcome)outcome,
            http > 0 ? http : null,
            (GateErrorClass)errorClass,
            jurisdictionMs,
            gateMs,
            AgeTreatmentParser.Parse(treatments));
    }
}
