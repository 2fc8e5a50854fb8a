using System.Text;
using Newtonsoft.Json;

namespace Backend;

/// <summary>Everybody whom the server knows, kept in one file; without a file they are forgotten with the server.</summary>
public sealed class Players
{
    readonly string? file;
    readonly List<Player> all;

    internal Players(string? file)
    {
        this.file = file;
        all = Load(file);
    }

    public IReadOnlyList<Player> All => all;

    public Player? WithToken(string token) => all.Find(player => player.Token == token);

    /// <summary>The player of that install, who is new at the first call and gets a new token at each.</summary>
    public Player Register(string installId)
    {
        var player = all.Find(player => player.InstallId == installId);
        if (player == null)
        {
            player = new Player { InstallId = installId, PublicId = $"{10_000_001 + all.Count}" };
            all.Add(player);
        }

        player.Token = Guid.NewGuid().ToString("N");
        Save();
        return player;
    }

    /// <summary>Returns when the file is safe on the disk: the game forgets what the server has promised to remember.</summary>
    internal void Save()
    {
        if (file == null) return;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var fresh = file + ".temp";
        File.Delete(fresh);
        using (var stream = new FileStream(fresh, ForOwnerOnly()))
        {
            stream.Write(Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(all, Formatting.Indented)));
            stream.Flush(flushToDisk: true);
        }

        File.Move(fresh, file, overwrite: true);
    }

    // With a player's token anybody could play in the player's name.
    static FileStreamOptions ForOwnerOnly()
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }

    static List<Player> Load(string? file)
    {
        if (!File.Exists(file)) return [];
        try
        {
            return JsonConvert.DeserializeObject<List<Player>>(File.ReadAllText(file)) ?? [];
        }
        catch (JsonException)
        {
            // Somebody may still mend it by hand. The game registers again by itself.
            File.Move(file, file + ".unreadable", overwrite: true);
            return [];
        }
    }
}
