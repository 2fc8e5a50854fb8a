using Engine;
using Newtonsoft.Json;

namespace Platform;

/// <summary>How the game came onto this machine, as JSON, and which advertisement led to it.</summary>
public static class InstallData
{
    public static readonly Answer<string> Package = new("package_data", () => JsonConvert.SerializeObject(new
    {
        packageName = RunningGame.Current.Device.BundleIdentifier,
        versionName = RunningGame.Current.Device.AppVersion,
    }));

    /// <summary>Whether the phone's store is there; a desktop has none.</summary>
    public static readonly Answer<string> Store = new("store_data", () => "");

    public static readonly Answer<string> Referrer = new("install_referrer", () => "");

    /// <summary>The store could not say just now; asking again later may help.</summary>
    public static readonly Answer<bool> ReferrerFails = new("install_referrer_fails", () => false);

    /// <summary>Answers once and on another thread, with the text, a response code and whether the failure may pass.</summary>
    public static void RequestReferrer(Action<string, int, bool> answered)
    {
        var (text, fails) = (Referrer.Value, ReferrerFails.Value);
        RunningGame.Current.Background.Run(() => answered(text, 0, fails)).Forget();
    }
}
