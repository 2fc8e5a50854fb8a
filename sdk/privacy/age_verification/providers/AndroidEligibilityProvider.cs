/*
 * Passes the probe to the platform bridge and turns its callback into a signal; an error on the
 * way becomes ApiUnavailable with the reported code.
 */
using Platform;

namespace Kestrune.AgeVerification;

/// <summary>Asks the system whether it has age signals for this player.</summary>
public sealed class AndroidEligibilityProvider : IEligibilityProvider
{
    const EligibilitySignalSource Source = EligibilitySignalSource.AndroidPlayAgeSignals;

    public Task<EligibilitySignal> FetchAsync(CancellationToken ct = default) => PluginRequest.Ask<EligibilitySignal>(
        static answer => AgeVerificationBridge.ProbeEligibility((status, errorCode) => answer(OnResult(status, errorCode))),
        static error => new(EligibilityStatus.ApiUnavailable, Source, PluginRequest.Report(nameof(AndroidEligibilityProvider), error)),
        ct);

    static EligibilitySignal OnResult(int status, int errorCode)
    {
        AgeLog.Logger.Info?.Log($"AndroidEligibility callback: status={status} errCode={errorCode}");
        // The status number is cast as it comes, so it has to match EligibilityStatus. Error code
        // zero means none and becomes null.
        return new((EligibilityStatus)status, Source, errorCode == 0 ? null : errorCode);
    }
}
