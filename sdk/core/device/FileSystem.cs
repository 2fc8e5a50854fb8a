namespace KestRune;

/// <summary>The size of the disk, which is always 0 on this system, and a readable form for sizes.</summary>
public static class FileSystem
{
    public static long GetTotalDiskSpace() => 0;

    public static long GetFreeDiskSpace() => 0;

    public static string GetTotalDiskSpacePretty() => Pretty(GetTotalDiskSpace());

    public static string GetFreeDiskSpacePretty() => Pretty(GetFreeDiskSpace());

    /// <summary>1536 is "1.50 Kb".</summary>
    public static string Pretty(long size)
    {
        string[] units = ["b", "Kb", "Mb", "Gb"];
        var shown = (float)size;
        var unit = 0;
        for (; shown >= 1024 && unit < units.Length - 1; unit++) shown /= 1024;
        return $"{shown:0.00} {units[unit]}";
    }
}
