/*
 * Looks values up by path and converts them to the type asked for. The simple getters go through
 * Read, which answers any failure with the caller's default, while Get also reports the failure to
 * the log and the journal. Both use Find, which loads the layers at the first look. Conversion
 * comes after the layer is chosen, so a value that cannot be converted gives the default and not
 * the next layer's value.
 */
using System.Globalization;
using Engine;
using Kestrune.Logging;
using Newtonsoft.Json.Linq;

namespace KestRune.RemoteConfig;

/// <content>The values, and what they are turned into.</content>
public sealed partial class RemoteConfig
{
    readonly Dictionary<string, string[]> paths = [];

    public bool GetBool(string key) => GetBoolWithExplicitDefaultValue(key, false);

    public int GetInt(string key) => GetIntWithExplicitDefaultValue(key, 0);

    public long GetLong(string key) => GetLongWithExplicitDefaultValue(key, 0);

    public float GetFloat(string key) => GetFloatWithExplicitDefaultValue(key, 0);

    public string? GetString(string key) => GetStringWithExplicitDefaultValue(key, null);

    public bool GetBoolWithExplicitDefaultValue(string key, bool defaultValue) =>
        Read(key, defaultValue, static value => Convert.ToBoolean(value, CultureInfo.InvariantCulture));

    /// <summary>
    /// A fractional number is rounded, halves to the even neighbour: 2.5 gives 2 and 3.5 gives 4.
    /// One outside the range of int throws in the conversion, so the default is returned.
    /// </summary>
    public int GetIntWithExplicitDefaultValue(string key, int defaultValue) =>
        Read(key, defaultValue, static value => Convert.ToInt32(value, CultureInfo.InvariantCulture));

    public long GetLongWithExplicitDefaultValue(string key, long defaultValue) =>
        Read(key, defaultValue, static value => Convert.ToInt64(value, CultureInfo.InvariantCulture));

    public float GetFloatWithExplicitDefaultValue(string key, float defaultValue) =>
        Read(key, defaultValue, static value => Convert.ToSingle(value, CultureInfo.InvariantCulture));

    /// <summary>A number counts as text only inside an object, not at the top.</summary>
    public string? GetStringWithExplicitDefaultValue(string key, string? defaultValue) =>
        Read(key, defaultValue, static value => value is JToken token ? (string?)token : (string)value);

    public T? GetObject<T>(string key) => Get<T>(key);

    public T? Get<T>(string key)
    {
        try
        {
            return Find(key) is { } value ? (value as JToken ?? JToken.FromObject(value)).ToObject<T>() : default;
        }
        catch (Exception error)
        {
            Log.Error($"[RORIDU][RemoteConfig] Failed to deserialize json object for key \"{key}\"");
            RunningGame.Current.Journal.Exception(error);
            return default;
        }
    }

    T Read<T>(string key, T defaultValue, Func<object, T> convert)
    {
        try
        {
            return Find(key) is { } value ? convert(value) : defaultValue;
        }
        catch (Exception)
        {
            // Servers may send anything, and a value that is no number is as good as none.
            return defaultValue;
        }
    }

    object? Find(string key)
    {
        Init();

        // Some values are looked at in every frame, so no key is taken apart twice.
        if (!paths.TryGetValue(key, out var path)) paths[key] = path = key.Split('/');
        // Each layer is searched for the whole path, and null counts as missing. If an override
        // has an object "a" without "b", then "a/b" still finds the server's value.
        return Find(localOverrides, path) ?? Find(downloadedValues, path) ?? Find(defaultValues, path);
    }

    static object? Find(Dictionary<string, object?>? layer, string[] path)
    {
        var found = layer?.GetValueOrDefault(path[0]);
        // Only the first part is a key of the dictionary; the others step into JSON tokens. For
        // "a/b/c" the loop runs twice, and an entry that is missing or no token ends as null.
        for (var part = 1; part < path.Length; part++) found = (found as JToken)?[path[part]];
        return found;
    }
}
