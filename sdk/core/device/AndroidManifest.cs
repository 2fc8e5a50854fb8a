using Newtonsoft.Json.Linq;
using Platform;

namespace KestRune;

/// <summary>Reads the values that were packaged with the game. An absent key, or a value of another type, gives false, 0 or null.</summary>
public static class AndroidManifest
{
    public static JObject Metadata => PackageManager.Metadata;

    public static bool HasKey(string key) => Metadata.ContainsKey(key);

    public static bool GetBool(string key) => Read(key) is true;

    public static int GetInt(string key) => Read(key) is long number ? (int)number : 0;

    public static string? GetString(string key) => Read(key) as string;

    static object? Read(string key) => (Metadata[key] as JValue)?.Value;
}
