namespace Platform;

/// <summary>One loaded ad as its source describes it.</summary>
/// <param name="NetworkName">The source that served it.</param>
/// <param name="CreativeIdentifier">Tells it from the others of that source.</param>
/// <param name="Revenue">US dollars for one impression.</param>
public sealed record SimulatedAd(string NetworkName, string CreativeIdentifier, double Revenue)
{
    public string RevenuePrecision => "exact";
}
