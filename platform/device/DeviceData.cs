using Engine;
using Newtonsoft.Json;

namespace Platform;

/// <summary>What kind of machine this is, as JSON.</summary>
public static class DeviceData
{
    public static readonly Answer<string> Text = new("device_data", "facts of the device, as JSON; this machine's", () => JsonConvert.SerializeObject(new
    {
        model = RunningGame.Current.Device.Model,
        os = RunningGame.Current.Device.OperatingSystem,
    }));
}
