/*
 * Holds the name and arguments of a trigger and writes only marked members to JSON, so a property
 * added by a subclass stays out unless it is marked too.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The base of triggers; its subclasses add their arguments.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class BaseTrigger(string name, bool hasArguments) : ILiveOpsTrigger
{
    [JsonProperty("name")]
    public string Name => name;

    [JsonProperty("arguments")]
    public Dictionary<string, object?>? Arguments { get; private set; } = hasArguments ? [] : null;

    /// <summary>
    /// Creates the dictionary if the constructor made none; a repeated key overwrites its value.
    /// </summary>
    protected void Set(string key, object? value) => (Arguments ??= [])[key] = value;
}
