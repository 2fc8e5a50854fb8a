using Platform;

namespace KestRune;

/// <summary>Finds out whether another game is installed on the device.</summary>
public static class CrossPromoAppCheck
{
    /// <summary>This system finds an app by its bundle id, so the address is not used.</summary>
    public static bool CheckIfInstalled(string bundleId, string url) => InstalledApps.Has(bundleId);
}
