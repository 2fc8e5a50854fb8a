using Engine;
using Newtonsoft.Json;

namespace KestRune;

/// <summary>Keeps records for as long as the game is installed, each in a file of its own.</summary>
public sealed class SimpleStorage
{
    static readonly PerGame<SimpleStorage> instance = new(() => new SimpleStorage());

    readonly StorageContainer files = new("SimpleStorage");

    public static SimpleStorage Instance => instance.Value;

    public string SavePath
    {
        get => files.SavePath;
        set => files.SavePath = value;
    }

    /// <summary>A key with a '/' in it names a file in a folder below.</summary>
    public string FilePathForKey(string key) => files.FilePathForKey(key);

    /// <exception cref="IOException">The disk is full, or the folder cannot be written.</exception>
    public void Save<T>(string key, T value) =>
        files.Save(key, new Wrapper<T> { Value = value, SavedAt = RunningGame.Current.Clock.UtcNow });

    public T Load<T>(string key, T defaultValue) => files.Load<Wrapper<T>?>(key, null) is { } saved ? saved.Value! : defaultValue;

    public void Delete(string key) => files.Delete(key);

    public void DeleteAll() => files.DeleteAll();

    sealed class Wrapper<T>
    {
        [JsonProperty("value")]
        public T? Value { get; set; }

        [JsonProperty("savedAt")]
        public DateTime SavedAt { get; set; }
    }
}
