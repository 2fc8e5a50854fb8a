using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>
/// Small named values that are kept between runs: texts, integers and floats. They are held in memory, and written to the file within a
/// second, or at once on <see cref="Save"/>.
/// </summary>
public sealed class StoredSettings
{
    static readonly TimeSpan LongestUnsaved = TimeSpan.FromSeconds(0.5);

    /// <summary>How long to wait before a failed write is tried again.</summary>
    static readonly TimeSpan RestAfterFailure = TimeSpan.FromSeconds(10);

    static readonly JsonSerializerSettings Format = new()
    {
        Formatting = Formatting.Indented,
        FloatFormatHandling = FloatFormatHandling.Symbol,
        DateParseHandling = DateParseHandling.None,
    };

    readonly RunningGame game;
    readonly string file;
    Dictionary<string, object>? values;
    TimeSpan? changedAt;
    bool reportedFailure;

    internal StoredSettings(RunningGame game)
    {
        this.game = game;
        file = game.Setup.SettingsFile;
    }

    Dictionary<string, object> Values => values ??= Load();

    /// <summary>The text of that name, or <paramref name="otherwise"/> when there is none or it is of another kind.</summary>
    [return: NotNullIfNotNull(nameof(otherwise))]
    public string? GetText(string name, string? otherwise = "") => Values.GetValueOrDefault(name) as string ?? otherwise;

    /// <inheritdoc cref="GetText"/>
    public int GetInt(string name, int otherwise = 0) => Values.GetValueOrDefault(name) is int number ? number : otherwise;

    /// <inheritdoc cref="GetText"/>
    public float GetFloat(string name, float otherwise = 0) => Values.GetValueOrDefault(name) is float number ? number : otherwise;

    public void SetText(string name, string value) => Set(name, value);

    public void SetInt(string name, int value) => Set(name, value);

    public void SetFloat(string name, float value) => Set(name, value);

    public bool Has(string name) => Values.ContainsKey(name);

    public void Delete(string name)
    {
        if (Values.Remove(name)) NoteChange();
    }

    /// <summary>False when the disk is full, for instance. What could not be written is tried again.</summary>
    public bool Save()
    {
        if (changedAt == null) return true;
        changedAt = null;
        try
        {
            SafeFile.WriteText(file, JsonConvert.SerializeObject(Values, Format), forUserOnly: true);
            reportedFailure = false;
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A game that keeps nothing at all has said so already.
            if (!reportedFailure && game.Files.KeepsProgress) game.Journal.Error($"Settings cannot be kept: {error.Message}");
            reportedFailure = true;
            changedAt = game.Clock.SinceStart + RestAfterFailure;
            return false;
        }
    }

    internal void SaveWhenDue()
    {
        if (game.Clock.SinceStart - changedAt >= LongestUnsaved) Save();
    }

    void Set(string name, object value)
    {
        if (value.Equals(Values.GetValueOrDefault(name))) return;
        Values[name] = value;
        NoteChange();
    }

    void NoteChange() => changedAt ??= game.Clock.SinceStart;

    Dictionary<string, object> Load()
    {
        var loaded = new Dictionary<string, object>();
        SafeFile.ReadText(file, text => TryRead(text, loaded));
        return loaded;
    }

    static bool TryRead(string text, Dictionary<string, object> loaded)
    {
        loaded.Clear();
        try
        {
            if (JsonConvert.DeserializeObject<JObject>(text, Format) is not { } stored) return false;
            foreach (var (name, token) in stored)
            {
                if (Value(token) is { } value) loaded[name] = value;
            }

            return true;
        }
        catch (Exception error) when (error is JsonException or OverflowException)
        {
            return false;
        }
    }

    static object? Value(JToken? token) => token?.Type switch
    {
        JTokenType.String => (string?)token,
        JTokenType.Integer => (int)token,
        JTokenType.Float => (float)token,
        _ => null,
    };
}
