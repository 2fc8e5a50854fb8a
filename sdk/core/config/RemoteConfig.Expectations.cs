using Engine;
using Kestrune.Logging;
using Newtonsoft.Json.Linq;

namespace KestRune.RemoteConfig;

/// <content>
/// What a server's values have to be like. The game remembers them, so one that makes no sense would still do harm when the server has long
/// been put right: it is turned away, and the value before stays in force, in later runs too.
/// </content>
public sealed partial class RemoteConfig
{
    readonly Dictionary<string, Func<JToken, bool>> expectations = [];

    /// <summary>Says as what a top-level key is read, and which values make sense. Any other key must be of the packaged value's type.</summary>
    public void Expect<T>(string key, Func<T, bool>? makesSense = null)
    {
        expectations[key] = value => Read(key, value, typeof(T)) is T read && makesSense?.Invoke(read) != false;
        if (initialized) TurnAwaySenseless([key], before: []);
    }

    void TurnAwaySenseless(string[] keys, Dictionary<string, object?> before)
    {
        foreach (var key in keys)
        {
            // A server that sends null has no wish of its own.
            if (downloadedValues.GetValueOrDefault(key) is not { } value || MakesSense(key, value)) continue;
            Log.Error($"[RORIDU][RemoteConfig] The server's \"{key}\" makes no sense and is ignored");
            downloadedValues[key] = before.GetValueOrDefault(key);
        }
    }

    bool MakesSense(string key, object value)
    {
        try
        {
            var token = value as JToken ?? JToken.FromObject(value);
            if (expectations.TryGetValue(key, out var isExpected)) return isExpected(token);
            return defaultValues.GetValueOrDefault(key) is not { } packaged || Read(key, token, packaged.GetType()) != null;
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            return false;
        }
    }

    static object? Read(string key, JToken value, Type type) => JSON.ReadLeniently(value, type, place =>
        Log.Warning($"[RORIDU][RemoteConfig] \"{key}\" does without {place}, which makes no sense"));
}
