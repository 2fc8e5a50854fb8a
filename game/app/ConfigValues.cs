/*
 * Looks up values in a JSON object and converts them to the type asked for; if RemoteConfig.json
 * is not among the resources, the object is empty.
 */
using Engine;
using Newtonsoft.Json.Linq;

namespace Blackjack;

/// <summary>The packaged configuration values, by key.</summary>
public sealed class ConfigValues
{
    readonly JObject values;

    public ConfigValues(JObject values) => this.values = values;

    public static ConfigValues Packaged()
    {
        var file = Path.Combine(RunningGame.Current.Resources.Folder, "RemoteConfig.json");
        return new ConfigValues(File.Exists(file) ? JObject.Parse(File.ReadAllText(file)) : []);
    }

    /// <summary>
    /// A missing key gives 0, false or null, which callers cannot tell from a stored 0 or false.
    /// </summary>
    public T? Get<T>(string key) => values[key] is { } value ? value.ToObject<T>() : default;

    public bool GetBool(string key) => Get<bool>(key);

    public int GetInt(string key) => Get<int>(key);

    public long GetLong(string key) => Get<long>(key);

    public float GetFloat(string key) => Get<float>(key);

    public string? GetString(string key) => Get<string>(key);
}
