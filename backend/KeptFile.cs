using System.Text;
using Newtonsoft.Json;

namespace Backend;

/// <summary>A record that the server saves to a file. A backup lies beside it, and is read when the file is damaged.</summary>
sealed class KeptFile<T>(string path)
    where T : class
{
    string Backup => path + ".bak";

    /// <exception cref="IOException">The file exists but cannot be opened. Starting empty would overwrite it.</exception>
    public T? Read() => Read(path) ?? Read(Backup);

    /// <summary>Returns when it is safe on the disk.</summary>
    public void Write(T record)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var fresh = path + ".temp";
        File.Delete(fresh);
        using (var stream = new FileStream(fresh, ForOwnerOnly()))
        {
            stream.Write(Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(record, Formatting.Indented)));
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

    static T? Read(string file)
    {
        if (!File.Exists(file)) return null;
        try
        {
            return JsonConvert.DeserializeObject<T>(File.ReadAllText(file)) ?? throw new JsonReaderException("There is nothing to read.");
        }
        catch (JsonException)
        {
            // Somebody may still mend it by hand.
            File.Move(file, file + ".unreadable", overwrite: true);
            return null;
        }
    }
}
