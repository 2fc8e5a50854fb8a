namespace KestRune;

/// <summary>The iOS counterpart of <see cref="AndroidManifest"/>. It is always empty here.</summary>
public static class InfoPlist
{
    public static bool HasKey(string key) => false;

    public static bool GetBool(string key) => false;

    public static int GetInt(string key) => 0;

    public static string GetString(string key) => "";
}
