namespace Backend;

/// <summary>All players that the server knows. They are saved in one file, if it has one.</summary>
public sealed class Players
{
    const int MostPlayers = 200;

    readonly KeptFile<Player>? file;
    readonly List<Player> all;

    internal Players(string? file, Action<string>? warn)
    {
        this.file = file == null ? null : new(file, Player.IsWhole, warn);
        all = this.file?.Read() ?? [];
    }

    public IReadOnlyList<Player> All => all;

    public Player? WithToken(string token) => all.Find(player => player.Token == token);

    public bool HasRoomFor(string installId) => all.Count < MostPlayers || all.Exists(player => player.InstallId == installId);

    /// <summary>Finds or creates the player of that install, and gives them a new token.</summary>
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
