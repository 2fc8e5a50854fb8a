namespace Platform;

/// <summary>Facts about the mobile carrier, as JSON; a desktop has none.</summary>
public static class CarrierData
{
    public static readonly Answer<string> Text = new("carrier_data", "the mobile network, as JSON; none", () => "");
}
