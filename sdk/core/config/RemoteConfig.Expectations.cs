using System.Globalization;
using System.Numerics;
using Kestrune.Logging;
using Newtonsoft.Json.Linq;

namespace KestRune.RemoteConfig;

/// <content>
/// What a server's values have to be like. The game remembers them, so one that makes no sense would still do harm when the server has long
/// been put right: it is turned away, and the value before stays in force, in later runs too.
/// </content>
public sealed partial class RemoteConfig
{
    // To accept values is to put right what can be, and to say what is wrong otherwise.
    readonly List<(string[] Keys, Func<string?> Accept)> expectations = [];
    readonly HashSet<string> told = [];

    /// <summary>Says as what a top-level key is read, and what is wrong with a value that can be read but not used.</summary>
    public void Expect<T>(string key, Func<T, string?>? faultOf = null) => Expect([key], () =>
    {
        var value = downloadedValues[key] as JToken ?? JToken.FromObject(downloadedValues[key]!);
        if (typeof(T).GetElementType() is { } entry && StandsForItselfAttribute.Marks(entry)) LeaveOutSenseless(key, value, entry);
        return FaultOf(value, typeof(T)) ?? faultOf?.Invoke(value.ToObject<T>()!);
    });

    /// <summary>The same for a number within limits.</summary>
    public void Expect<T>(string key, T least, T most)
        where T : INumber<T> => Expect<T>(key, value => value >= least && value <= most ? null : $"It has to be {least} to {most}.");

    /// <summary>Says what is wrong with values that depend on each other, after what is expected of each. They are turned away together.</summary>
    public void Expect(string[] keys, Func<string?> accept)
    {
        Init();
        expectations.Add((keys, accept));
        TurnAwaySenseless(keys, accept, before: []);
    }

    static string? FaultOf(JToken value, Type type)
    {
        var gap = (value as JArray)?.FirstOrDefault(static entry => entry.Type == JTokenType.Null);
        if (gap != null) return $"There is nothing in {gap.Path}.";
        return value.ToObject(type) == null ? "There is nothing." : null;
    }

    static string? FaultIn(Func<string?> find)
    {
        try
        {
            return find();
        }
        catch (Exception error)
        {
            return JSON.FaultIn(error);
        }
    }

    // Many servers write a switch as "0" or "1".
    void ExpectSwitches()
    {
        foreach (var key in defaultValues.Keys.Where(key => defaultValues[key] is bool))
        {
            Expect([key], () =>
            {
                var value = downloadedValues[key];
                downloadedValues[key] = value is "1" || (value is not "0" && Convert.ToBoolean(value, CultureInfo.InvariantCulture));
                return null;
            });
        }
    }

    void LeaveOutSenseless(string key, JToken list, Type type)
    {
        // From the end, so that the place of each is still the one in the server's list.
        foreach (var entry in list.Reverse().ToList())
        {
            // A list of which nothing would be left is turned away as a whole.
            if (list.Count() == 1) return;
            if (FaultIn(() => FaultOf(entry, type)) is not { } fault) continue;
            Tell($"The server's \"{key}\" does without {entry.Path}: {fault}");
            entry.Remove();
        }
    }

    void TurnAwaySenseless(string[] keys, Func<string?> accept, Dictionary<string, object?> before)
    {
        // A server that sends null has no wish of its own.
        if (Array.TrueForAll(keys, key => downloadedValues.GetValueOrDefault(key) == null) || FaultIn(accept) is not { } fault) return;
        Tell($"What the server says of \"{string.Join("\" and \"", keys)}\" is ignored: {fault}");
        foreach (var key in keys) downloadedValues[key] = before.GetValueOrDefault(key);
    }

    // A server repeats its slip with every init call.
    void Tell(string slip)
    {
        if (told.Add(slip)) Log.Error($"[RORIDU][RemoteConfig] {slip}");
    }
}
