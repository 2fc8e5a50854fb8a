using Engine;
using Newtonsoft.Json;

namespace Platform;

/// <summary>How the game came onto this machine, as JSON, and which advertisement led to it.</summary>
public static class InstallData
{
    public static readonly Answer<string> Package = new("package_data", "facts of the install, as JSON; this machine's", () => JsonConvert.SerializeObject(new
    {
        packageName = RunningGame.Current.Device.BundleIdentifier,
        versionName = RunningGame.Current.Device.AppVersion,
    }));

    public static readonly Answer<string> Store = new("store_data", "facts of the phone's store, as JSON; none", () => "");

    public static readonly Answer<string> Referrer =
        new("install_referrer", "the advertisement that led to the install, as JSON; none", () => "");

    public static readonly Answer<bool> ReferrerFails =
        new("install_referrer_fails", "the store cannot name the referrer just now; false", () => false);

    /// <summary>Answers once, on another thread, with the text, a response code and whether a failure is worth a retry.</summary>
    public static void RequestReferrer(Action<string, int, bool> answered)
    {
        var (text, fails) = (Referrer.Value, ReferrerFails.Value);
        RunningGame.Current.Background.Run(() => answered(text, 0, fails)).Forget();
    }
}
