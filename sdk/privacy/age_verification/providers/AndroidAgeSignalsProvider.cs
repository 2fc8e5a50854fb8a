/*
 * Passes the question to the platform bridge and turns its callback into an AgeSignal; an error on
 * the way becomes ApiUnavailable with the reported code. The three gates are not used.
 */
using Platform;

namespace Kestrune.AgeVerification;

/// <summary>Asks the system for the range of the player's age.</summary>
public sealed class AndroidAgeSignalsProvider : IAgeSignalProvider
{
    public Task<AgeSignal> FetchAsync(int gate1, int gate2, int gate3, CancellationToken ct = default) => PluginRequest.Ask<AgeSignal>(
        static answer => AgeVerificationBridge.RequestAgeSignals(signals => answer(OnResult(signals))),
        static error => new(AgeSignalStatus.ApiUnavailable, PlatformErrorCode: PluginRequest.Report(nameof(AndroidAgeSignalsProvider), error)),
        ct);

    static AgeSignal OnResult(AgeSignals signals)
    {
        var (status, source, lower, upper, errorCode) = signals;
        AgeLog.Logger.Info?.Log($"AndroidAgeSignals callback: status={status} decl={source} lower={lower} upper={upper} errCode={errorCode}");
        // A negative bound stands for none and becomes null, so 18 and -1 mean 18 or older. An
        // error code of zero becomes null likewise.
        var range = new AgeRange(lower < 0 ? null : lower, upper < 0 ? null : upper);
        return new((AgeSignalStatus)status, range, (DeclarationSource)source, errorCode == 0 ? null : errorCode);
    }
}
