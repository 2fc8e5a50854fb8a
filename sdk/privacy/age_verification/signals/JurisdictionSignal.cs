using Engine;

namespace Kestrune.AgeVerification;

/// <summary>The country whose law holds for the player.</summary>
/// <param name="CountryCode">Two capitals, such as "GB".</param>
/// <param name="LastFreshAt">When the country was read, in UTC.</param>
public sealed record JurisdictionSignal(
    JurisdictionSignalStatus Status, JurisdictionSignalSource? Source = null, string? CountryCode = null, DateTime? LastFreshAt = null)
{
    /// <summary>What the source has just said, which may be nothing.</summary>
    public static JurisdictionSignal Read(JurisdictionSignalSource source, string? country) => string.IsNullOrEmpty(country)
        ? new(JurisdictionSignalStatus.Unavailable, source)
        : new(JurisdictionSignalStatus.Available, source, country, RunningGame.Current.Clock.UtcNow);
}
