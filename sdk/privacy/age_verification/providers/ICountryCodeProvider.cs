namespace Kestrune.AgeVerification;

/// <summary>Knows the player's country.</summary>
public interface ICountryCodeProvider
{
    Task<string?> FetchAlpha2Async(CancellationToken ct = default);

    void Prewarm();
}
