namespace Platform;

/// <summary>The phone company's part of the device, as JSON; a desktop has none.</summary>
public static class CarrierData
{
    public static readonly Answer<string> Text = new("carrier_data", "the mobile network, as JSON; none", () => "");
}
