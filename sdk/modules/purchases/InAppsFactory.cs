namespace KestRune.IAP;

/// <summary>Makes the purchase module for the system's own store.</summary>
public static class InAppsFactory
{
    public static BaseInApps Create() => new InApps3();
}
