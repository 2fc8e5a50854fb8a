using System.Text;
using Newtonsoft.Json;

namespace Backend;

/// <summary>A list that the server saves to a file. A backup lies beside it, and is read when the file is damaged.</summary>
/// <param name="isWhole">Whether an entry has all that the server counts on. One that has not makes the file a damaged one.</param>
sealed class KeptFile<T>(string path, Func<T, bool> isWhole, Action<string>? warn)
    where T : class
{
    string Backup => path + ".bak";

    /// <exception cref="IOException">The file exists but cannot be opened. Starting empty would overwrite it.</exception>
    public List<T>? Read() => Read(path) ?? Read(Backup);

    /// <summary>Returns when it is safe on the disk.</summary>
    public void Write(List<T> entries)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var fresh = path + ".temp";
        File.Delete(fresh);
        using (var stream = new FileStream(fresh, ForOwnerOnly()))
        {
            stream.Write(Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(entries, Formatting.Indented)));
            stream.Flush(flushToDisk: true);
        }

        if (File.Exists(path)) File.Replace(fresh, path, Backup);
        else File.Move(fresh, path);
    }

    // With a player's token anybody could play in the player's name.
    static FileStreamOptions ForOwnerOnly()
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }

    List<T>? Parse(string json)
    {
        try
        {
            var entries = JsonConvert.DeserializeObject<List<T>>(json);
            return entries?.TrueForAll(entry => entry != null && isWhole(entry)) == true ? entries : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    List<T>? Read(string file)
    {
        if (!File.Exists(file)) return null;
        if (Parse(File.ReadAllText(file)) is { } entries) return entries;

        // Somebody may still mend it by hand.
        var kept = file + ".unreadable";
        for (var number = 2; File.Exists(kept); number++) kept = $"{file}.unreadable{number}";
        File.Move(file, kept);
        warn?.Invoke($"{file} holds nothing usable. It is kept as {kept}.");
        return null;
    }
}
