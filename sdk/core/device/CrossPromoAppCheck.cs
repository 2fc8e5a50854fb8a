using Platform;

namespace KestRune;

/// <summary>Finds out whether another game is installed on the device.</summary>
public static class CrossPromoAppCheck
{
    /// <summary>The address is unused here; only iOS finds an app by it.</summary>
    public static bool CheckIfInstalled(string bundleId, string url) => InstalledApps.Has(bundleId);
}
