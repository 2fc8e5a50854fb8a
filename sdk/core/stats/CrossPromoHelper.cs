using Engine;
using Kestrune.Logging;
using Newtonsoft.Json;

namespace KestRune;

/// <summary>Finds the maker's other games on the device.</summary>
public static class CrossPromoHelper
{
    const string ResourceName = "CrossPromoApps";

    public static List<App> Apps() =>
        RunningGame.Current.Resources.Text(ResourceName) is { } text ? JSON.Deserialize<List<App>>(text) ?? [] : [];

    public static List<string> InstalledApps() => [.. from app in Apps() where IsInstalled(app) select app.BundleId];

    static bool IsInstalled(App app)
    {
        var installed = CrossPromoAppCheck.CheckIfInstalled(app.BundleId, app.UrlScheme + "://");
        Log.Info($"[RORIDU][CrossPromo] Checking if app installed (\"{app.BundleId}\", \"{app.UrlScheme}\") -> {installed}");
        return installed;
    }

    /// <param name="UrlScheme">Without "://".</param>
    public sealed record App(
        [property: JsonProperty("bundle_id")] string BundleId,
        [property: JsonProperty("url_scheme")] string UrlScheme);
}
