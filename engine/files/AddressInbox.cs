namespace Engine;

/// <summary>Lets a second start of the game pass its address, such as a clicked link, to the copy that is already running.</summary>
public sealed class AddressInbox : IDisposable
{
    static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(0.25);

    readonly RunningGame game;
    readonly string file;
    readonly Timer timer;
    bool knocked;

    public AddressInbox(RunningGame game)
    {
        this.game = game;
        file = FileFor(game.Files.DataFolder);

        // What lies there already was meant for a game that has ended.
        Take();
        timer = new Timer(_ => Look(), null, BetweenLooks, BetweenLooks);
    }

    /// <summary>False when no game runs in this folder.</summary>
    public static bool HandOver(string dataFolder, string address)
    {
        if (!GameFiles.IsClaimed(dataFolder)) return false;
        var file = FileFor(dataFolder);
        File.WriteAllText(file + ".temp", address);
        File.Move(file + ".temp", file, overwrite: true);
        return true;
    }

    /// <summary>Whether an address has arrived since the last call.</summary>
    public bool TakeKnock() => Interlocked.Exchange(ref knocked, false);

    public void Dispose() => timer.Dispose();

    static string FileFor(string dataFolder) => dataFolder + ".open";

    void Look()
    {
        if (Take() is not { } address) return;
        game.MainThread.Post(() => game.Device.TakeAddress(address));
        Volatile.Write(ref knocked, true);
    }

    string? Take()
    {
        if (!File.Exists(file)) return null;
        try
        {
            var address = SharedFile.ReadText(file);
            File.Delete(file);
            return address;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The file is busy; the next check tries again.
            return null;
        }
    }
}
