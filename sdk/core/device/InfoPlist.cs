namespace KestRune;

/// <summary>What <see cref="AndroidManifest"/> is here, on another kind of system. There is nothing in it.</summary>
public static class InfoPlist
{
    public static bool HasKey(string key) => false;

    public static bool GetBool(string key) => false;

    public static int GetInt(string key) => 0;

    public static string GetString(string key) => "";
}
