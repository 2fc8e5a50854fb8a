/*
 * Maps each key to a .json file under SavePath, so changing SavePath redirects later calls and
 * leaves the files already written where they are.
 */
using Engine;

namespace KestRune;

/// <summary>A folder of records, each in a file of its own.</summary>
public sealed class StorageContainer(string folder)
{
    public string SavePath { get; set; } = Path.Combine(RunningGame.Current.Files.DataFolder, folder);

    /// <inheritdoc cref="SimpleStorage.FilePathForKey"/>
    public string FilePathForKey(string key) => Path.Combine(SavePath, key + ".json");

    /// <inheritdoc cref="SimpleStorage.Save"/>
    public void Save<T>(string key, T value) => JSON.SerializeToFile(FilePathForKey(key), value);

    public T Load<T>(string key, T defaultValue) => JSON.DeserializeFromSave(FilePathForKey(key), defaultValue);

    public void Delete(string key) => SafeFile.Delete(FilePathForKey(key));

    public void DeleteAll()
    {
        // Directory.Delete throws for a missing folder, hence the check. The folder itself goes
        // too, with all its subfolders.
        if (Directory.Exists(SavePath)) Directory.Delete(SavePath, recursive: true);
    }
}
