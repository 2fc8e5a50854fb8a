using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>What one game has said about its player. What is too long or too much is not remembered.</summary>
public sealed class Visitor(string installId)
{
    const int MostAttributes = 100;
    const int MostTriggers = 50;
    const int LongestEntry = 1000;

    readonly Dictionary<string, JToken?> attributes = [];
    readonly Queue<JToken> triggers = [];

    public string InstallId => installId;

    public IReadOnlyDictionary<string, JToken?> Attributes => attributes;

    /// <summary>The latest triggers, each with its "key" and "arguments", the oldest first.</summary>
    public IReadOnlyCollection<JToken> Triggers => triggers;

    public long Level => attributes.GetValueOrDefault("current_level") is JValue { Value: long level } ? level : 1;

    internal SamplesAsked SamplesAsked { get; } = new();

    internal void Learn(JToken attribute)
    {
        if (KeyOf(attribute) is not { } key || (attributes.Count == MostAttributes && !attributes.ContainsKey(key))) return;
        attributes[key] = attribute.SelectToken("arguments.value")?.DeepClone();
    }

    internal void Note(JToken trigger)
    {
        if (KeyOf(trigger) == null) return;
        triggers.Enqueue(trigger.DeepClone());
        if (triggers.Count > MostTriggers) triggers.Dequeue();
    }

    internal static string? KeyOf(JToken entry) =>
        entry.SelectToken("key") is JValue { Value: string key } && entry.ToString(Formatting.None).Length <= LongestEntry ? key : null;
}
