using Platform;

namespace KestRune;

public static class CrossPromoAppCheck
{
    /// <summary>The address is unused here; only iOS finds an app by it.</summary>
    public static bool CheckIfInstalled(string bundleId, string url) => InstalledApps.Has(bundleId);
}
