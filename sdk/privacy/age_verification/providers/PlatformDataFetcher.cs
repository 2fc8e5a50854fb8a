/*
 * Create and CurrentPlatform give the Android fetcher and Android without examining the device. An
 * instance of the class is itself a fetcher that asks nothing: its signals say unavailable or not
 * attempted, and prewarming does nothing.
 */
namespace Kestrune.AgeVerification;

/// <summary>Chooses the fetcher that suits the device, and is itself the one for devices that know nothing.</summary>
public sealed class PlatformDataFetcher : IAgeVerificationDataFetcher
{
    public static IAgeVerificationDataFetcher Create() => new AndroidDataFetcher();

    public static Platform CurrentPlatform() => Platform.Android;

    public Task<JurisdictionSignal> FetchJurisdictionAsync(CancellationToken ct = default) =>
        AtOnce(new JurisdictionSignal(JurisdictionSignalStatus.Unavailable, JurisdictionSignalSource.None), ct);

    public void PrewarmJurisdiction()
    {
    }

    public Task<EligibilitySignal> FetchEligibilityAsync(CancellationToken ct = default) =>
        AtOnce(new EligibilitySignal(EligibilityStatus.ApiUnavailable), ct);

    public Task<AgeSignal> FetchAgeSignalAsync(IReadOnlyList<int> ageGates, CancellationToken ct = default) =>
        AtOnce(new AgeSignal(AgeSignalStatus.NotAttempted), ct);

    /// <summary>
    /// A token that is already cancelled gives a cancelled task, so awaiting it throws instead of
    /// yielding a signal.
    /// </summary>
    static Task<T> AtOnce<T>(T signal, CancellationToken ct) => ct.IsCancellationRequested ? Task.FromCanceled<T>(ct) : Task.FromResult(signal);
}
