using Newtonsoft.Json;

namespace Engine;

/// <summary>
/// The files that come with the game, found by name: the path below the resource folder, with '/' and without the extension. Names are
/// case-sensitive on every system, so that a wrong one fails on the developer's machine too.
/// </summary>
public sealed class PackagedResources
{
    readonly Dictionary<string, List<object>> assets = [];
    readonly HashSet<string> spoilt = [];
    readonly Journal journal;
    Dictionary<string, string>? files;

    internal PackagedResources(string folder, Journal journal)
    {
        Folder = folder;
        this.journal = journal;
    }

    public string Folder { get; }

    public string? Text(string name) => PathOf(name) is { } path ? SharedFile.ReadText(path) : null;

    public byte[]? Bytes(string name) => PathOf(name) is { } path ? SharedFile.ReadBytes(path) : null;

    /// <summary>
    /// The shared asset of that name and type: one that was added, or a packaged JSON file. Everybody gets the same object, so
    /// a change to it is seen by all.
    /// </summary>
    public T? Asset<T>(string name)
        where T : class
    {
        if (assets.TryGetValue(name, out var named) && named.OfType<T>().LastOrDefault() is { } known) return known;
        if (spoilt.Contains(name) || Text(name) is not { } text) return null;
        try
        {
            if (JsonConvert.DeserializeObject<T>(text) is not { } read) return null;
            (read as IAssetCallbacks)?.OnAfterDeserialize();
            Add(name, read);
            return read;
        }
        catch (JsonException error)
        {
            spoilt.Add(name);
            journal.Error($"The packaged file {PathOf(name)} cannot be read: {error.Message}");
            return null;
        }
    }

    /// <summary>The asset was asked for and could not be read.</summary>
    public bool IsSpoilt(string name) => spoilt.Contains(name);

    /// <summary>Gives an asset that is made by code a name. The last one added under a name counts.</summary>
    public void Add(string name, object asset)
    {
        if (!assets.TryGetValue(name, out var named)) assets[name] = named = [];
        named.Add(asset);
    }

    /// <summary>Writes an asset as the file that <see cref="Asset{T}"/> reads.</summary>
    public static void Write(string path, object asset)
    {
        (asset as IAssetCallbacks)?.OnBeforeSerialize();
        SafeFile.WriteText(path, JsonConvert.SerializeObject(asset, Formatting.Indented));
    }

    string? PathOf(string name) => (files ??= FindFiles()).GetValueOrDefault(name);

    Dictionary<string, string> FindFiles()
    {
        var found = new Dictionary<string, string>();
        if (!Directory.Exists(Folder)) return found;
        foreach (var path in Directory.EnumerateFiles(Folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var name = Path.ChangeExtension(Path.GetRelativePath(Folder, path), null).Replace(Path.DirectorySeparatorChar, '/');
            found.TryAdd(name, path);
        }

        return found;
    }
}
