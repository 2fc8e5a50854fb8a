namespace Kestrune.AgeVerification;

/// <summary>All that an evaluation asks of the device.</summary>
public interface IAgeVerificationDataFetcher
{
    Task<JurisdictionSignal> FetchJurisdictionAsync(CancellationToken ct = default);

    void PrewarmJurisdiction();

    Task<EligibilitySignal> FetchEligibilityAsync(CancellationToken ct = default);

    /// <param name="ageGates">The ages at which the treatment changes.</param>
    Task<AgeSignal> FetchAgeSignalAsync(IReadOnlyList<int> ageGates, CancellationToken ct = default);
}
