namespace Kestrune.AgeVerification;

/// <summary>Who named the player's country.</summary>
public enum JurisdictionSignalSource
{
    None = 0,
    IosStorefront = 1,
    PlayBillingClient = 2,
    GeoIp = 3,
}
