/*
 * Holds the settings that steer the simulated ads: a conduct for the mediation and for each
 * network, and one price, delay, length and lifetime shared by them. AdShelf reads its settings
 * anew at each use, while an AdWindow takes the length once, when it is made.
 */
namespace Platform;

/// <summary>What the sources of ads have to offer. Nobody is paid here, and every ad is the game's own.</summary>
public static class AdMarket
{
    const string Conducts = "Fills, NoFill, FailsToShow, NoToken, Silent, NeverStarts or Throws";

    public static readonly Answer<AdConduct> Max = new("ad_max", $"the ad mediation {Conducts}; Fills", () => AdConduct.Fills);

    public static readonly Answer<AdConduct> Google = Network("google");

    public static readonly Answer<AdConduct> Meta = Network("meta");

    public static readonly Answer<AdConduct> Liftoff = Network("liftoff");

    public static readonly Answer<AdConduct> InMobi = Network("inmobi");

    public static readonly Answer<AdConduct> Moloco = Network("moloco");

    /// <summary>
    /// One ad earns a thousandth of this, so 12 gives 0.012. A floor equal to the price still finds
    /// an ad.
    /// </summary>
    public static readonly Answer<double> Cpm = new("ad_cpm", "dollars for a thousand ads; a higher floor finds none; 12", () => 12);

    public static readonly Answer<double> Delay = new("ad_delay", "seconds that a source takes to start or to load; 0.2", () => 0.2);

    public static readonly Answer<double> Length = new("ad_length", "seconds that an ad lasts; 5", () => 5);

    /// <summary>
    /// Elapsed time stays below infinity, so by default a loaded ad is ready until it is shown.
    /// </summary>
    public static readonly Answer<double> Lifetime =
        new("ad_lifetime", "seconds until a loaded ad expires; never", () => double.PositiveInfinity);

    static Answer<AdConduct> Network(string name) => new($"ad_{name}", "the same choice for this ad network; Fills", () => AdConduct.Fills);
}
