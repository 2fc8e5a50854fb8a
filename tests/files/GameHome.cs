using Engine;

namespace Tests.Files;

/// <summary>The folders of a game that is started again and again.</summary>
sealed class GameHome : IDisposable
{
    readonly string root = Directory.CreateTempSubdirectory("home-").FullName;
    int kills;

    public string Data => Path.Combine(Folder, "data");

    public string SettingsFile => Path.Combine(Folder, "settings.json");

    string Folder => Path.Combine(root, $"{kills}");

    public GameSetup Around(GameSetup setup) => setup with { DataFolder = Data, SettingsFile = SettingsFile };

    /// <summary>Ends the game so that the next start finds only what had been written until now.</summary>
    public void Kill(HeadlessGame game)
    {
        var killed = Folder;
        kills++;
        foreach (var file in Directory.GetFiles(killed, "*", SearchOption.AllDirectories).Where(file => !file.EndsWith(".lock", StringComparison.Ordinal)))
        {
            var copy = Path.Combine(Folder, Path.GetRelativePath(killed, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.WriteAllBytes(copy, SharedFile.ReadBytes(file));
        }

        game.Dispose();
        Directory.Delete(killed, recursive: true);
    }

    public void Dispose() => Directory.Delete(root, recursive: true);
}
