namespace Kestrune.AgeVerification;

/// <summary>Knows whether the player may be asked for an age.</summary>
public interface IEligibilityProvider
{
    Task<EligibilitySignal> FetchAsync(CancellationToken ct = default);
}
