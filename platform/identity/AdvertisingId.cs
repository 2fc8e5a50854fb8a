using Engine;

namespace Platform;

/// <summary>
/// Knows the id by which advertisers tell devices apart, and whether the player has limited its use. Both come as one text:
/// "id;limited".
/// </summary>
public static class AdvertisingId
{
    public static readonly Answer<string> Id =
        new("advertising_id", "the advertising id; one made for this machine", () => RunningGame.Current.Device.KeptId("Platform.AdvertisingId"));

    public static readonly Answer<bool> Limited = new("advertising_id_limited", "the player has limited tracking; false", () => false);

    public static readonly Answer<bool> Missing = new("advertising_id_missing", "the device has no advertising id; false", () => false);

    public static readonly Answer<double> Delay = new("advertising_id_delay", "seconds until the id is known, or Infinity; 0", () => 0);

    static string Text => $"{Id.Value};{(Limited.Value ? "true" : "false")}";

    public static string? Cached() => Missing.Value || Delay.Value > 0 ? null : Text;

    public static void Request()
    {
        const string Receiver = "IDFAPluginAndroidCallback";
        if (Missing.Value) LateAnswer.Send(Delay.Value, Receiver, "OnError", "This device has no advertising id.");
        else LateAnswer.Send(Delay.Value, Receiver, "OnSuccess", Text);
    }
}
