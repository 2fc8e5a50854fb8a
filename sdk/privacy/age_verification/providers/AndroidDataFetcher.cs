/*
 * Joins three providers behind one interface and adds no state of its own. Each fetch first checks
 * for cancellation, so a cancelled caller does not reach the platform; the country is then wrapped
 * as a signal that names its source.
 */
namespace Kestrune.AgeVerification;

/// <summary>Gets each signal from its provider.</summary>
public sealed class AndroidDataFetcher(ICountryCodeProvider billingCountry, IEligibilityProvider eligibility, IAgeSignalProvider ageSignals)
    : IAgeVerificationDataFetcher
{
    public AndroidDataFetcher()
        : this(new AndroidBillingCountryProvider(), new AndroidEligibilityProvider(), new AndroidAgeSignalsProvider())
    {
    }

    public void PrewarmJurisdiction() => billingCountry.Prewarm();

    public async Task<JurisdictionSignal> FetchJurisdictionAsync(CancellationToken ct = default)
    {
        ct.ThrowIfCancellationRequested();
        return JurisdictionSignal.Read(JurisdictionSignalSource.PlayBillingClient, await billingCountry.FetchAlpha2Async(ct));
    }

    public Task<EligibilitySignal> FetchEligibilityAsync(CancellationToken ct = default)
    {
        // This method is not async, so a cancellation here is thrown at the call itself and not
        // through the task.
        ct.ThrowIfCancellationRequested();
        return eligibility.FetchAsync(ct);
    }

    /// <summary>This system has ranges of its own, and takes no gates.</summary>
    public Task<AgeSignal> FetchAgeSignalAsync(IReadOnlyList<int> ageGates, CancellationToken ct = default)
    {
        ct.ThrowIfCancellationRequested();
        // The zeros only fill the parameters; the age gates passed in have no effect.
        return ageSignals.FetchAsync(0, 0, 0, ct);
    }
}
