namespace Kestrune.Ads;

/// <summary>How the ads turn their records into texts and files: in the same safe way as the SDK's core.</summary>
static class JSON
{
    public static string Serialize(object? o, bool pretty = false) => KestRune.JSON.Serialize(o, pretty);

    /// <inheritdoc cref="KestRune.JSON.Deserialize"/>
    public static T? Deserialize<T>(string json) => KestRune.JSON.Deserialize<T>(json);

    /// <inheritdoc cref="KestRune.JSON.SerializeToFile"/>
    public static void SerializeToFile(string path, object? o) => KestRune.JSON.SerializeToFile(path, o);

    /// <summary>For files that the ads wrote themselves: a damaged one is set aside, and its last good content is read.</summary>
    public static T DeserializeFromFile<T>(string path, T defaultValue) => KestRune.JSON.DeserializeFromSave(path, defaultValue) ?? defaultValue;
}
