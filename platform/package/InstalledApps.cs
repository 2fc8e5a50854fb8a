namespace Platform;

/// <summary>Knows which other games of the maker are on the device. A desktop cannot tell, so they are the ones that are listed.</summary>
public static class InstalledApps
{
    public static readonly Answer<string> List = new("installed_apps", "bundle ids of other apps, separated by commas; none", () => "");

    public static bool Has(string bundleId) =>
        List.Value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Contains(bundleId);
}
