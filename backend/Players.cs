namespace Backend;

/// <summary>Everybody whom the server knows, kept in one file; without a file they are forgotten with the server.</summary>
public sealed class Players
{
    const int MostPlayers = 200;

    readonly KeptFile<List<Player>>? file;
    readonly List<Player> all;

    internal Players(string? file)
    {
        this.file = file == null ? null : new(file);
        all = this.file?.Read() ?? [];
    }

    public IReadOnlyList<Player> All => all;

    public Player? WithToken(string token) => all.Find(player => player.Token == token);

    public bool HasRoomFor(string installId) => all.Count < MostPlayers || all.Exists(player => player.InstallId == installId);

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
    internal void Save() => file?.Write(all);
}
