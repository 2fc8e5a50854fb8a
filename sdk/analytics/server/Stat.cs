using System.Text;
using Newtonsoft.Json;
using Strict = System.Text.Json;

namespace KestRune.Analytics;

/// <summary>One event as the game server's events log takes it.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class Stat
{
    /// <summary>Leaves room for the request around it: servers refuse what is nested more than 64 deep.</summary>
    const int DeepestNesting = 60;

    string? json;

    [JsonProperty("id")]
    public int Id { get; set; }

    [JsonProperty("name")]
    public string? Name { get; set; }

    [JsonProperty("game_type")]
    public string? GameType { get; set; }

    [JsonProperty("screen_name")]
    public string? ScreenName { get; set; }

    [JsonProperty("argument_type")]
    public string? ArgumentType { get; set; }

    [JsonProperty("argument_value")]
    public string? ArgumentValue { get; set; }

    [JsonProperty("subgame")]
    public string? Subgame { get; set; }

    [JsonProperty("payload")]
    public Dictionary<string, object?>? Payload { get; set; }

    [JsonProperty("created_at")]
    public string? CreatedAt { get; set; }

    [JsonProperty("app_version")]
    public string? AppVersion { get; set; }

    /// <summary>Only the oldest records of the queue have one. It is never sent.</summary>
    public byte Type { get; set; }

    [JsonProperty("offline")]
    public bool Offline { get; set; }

    [JsonProperty("session_id")]
    public int SessionNumber { get; set; }

    /// <summary>A report about the queue's file, which is therefore not kept in that file.</summary>
    public bool WarningEvent { get; set; }

    /// <summary>Made at the first use; later changes of the record do not reach it. Throws when the payload cannot be written as JSON.</summary>
    public string Json => json ??= Checked(JSON.Serialize(this));

    /// <summary>A record that has only its text. Throws when that is no JSON object.</summary>
    public static Stat FromJson(string json) => new() { json = Checked(json) };

    // The server refuses a whole batch for one invalid record, and would do so at every retry.
    static string Checked(string json)
    {
        var reader = new Strict.Utf8JsonReader(Encoding.UTF8.GetBytes(json), new Strict.JsonReaderOptions { MaxDepth = DeepestNesting });
        reader.Read();
        if (reader.TokenType != Strict.JsonTokenType.StartObject) throw new InvalidDataException("An event has to be a JSON object.");
        reader.Skip();
        return reader.Read() ? throw new InvalidDataException("Something follows the event.") : json;
    }
}
