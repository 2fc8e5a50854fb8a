/*
 * Offers the device's installer name as a JSON object with the single property
 * installingPackageName, made by the delegate given to Text.
 */
using Engine;
using Newtonsoft.Json;

namespace Platform;

/// <summary>Which program installed the game, as JSON.</summary>
public static class InstallSource
{
    public static readonly Answer<string> Text = new("install_source", "who installed the game, as JSON; nobody", () => JsonConvert.SerializeObject(new
    {
        installingPackageName = RunningGame.Current.Device.InstallerName,
    }));
}
