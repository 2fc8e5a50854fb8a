using Platform;

namespace KestRune;

public static class CrossPromoAppCheck
{
    /// <summary>Other kinds of systems know an app by its address instead.</summary>
    public static bool CheckIfInstalled(string bundleId, string url) => InstalledApps.Has(bundleId);
}
