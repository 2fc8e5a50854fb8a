namespace Engine;

/// <summary>The folder in which progress is kept, for one running copy of the game at a time.</summary>
public sealed class GameFiles : IDisposable
{
    readonly DiskFlush flush;
    readonly FileStream? claim;

    internal GameFiles(RunningGame game)
    {
        flush = new DiskFlush(game.Journal);
        DataFolder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(game.Setup.DataFolder));
        try
        {
            TryToWrite();
            claim = Claim();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A game that forgets is better than none.
            game.Journal.Error($"Progress of this game will not be kept: {error.Message} Start with {GameFolders.Argument} FOLDER to keep it elsewhere.");
            DataFolder = Directory.CreateTempSubdirectory("unsaved-game-").FullName;
        }
    }

    public string DataFolder { get; }

    /// <summary>False when the data folder cannot be written: this game's progress goes when it ends.</summary>
    public bool KeepsProgress => claim != null;

    /// <summary>Returns when everything written so far has reached the disk.</summary>
    public void WaitUntilSafe() => flush.Wait();

    public void Dispose()
    {
        flush.Wait();
        if (claim == null) Directory.Delete(DataFolder, recursive: true);
        else claim.Dispose();
    }

    internal void FlushLater(string path) => flush.Add(path);

    void TryToWrite()
    {
        Directory.CreateDirectory(DataFolder);
        var probe = Path.Combine(DataFolder, ".probe");
        File.WriteAllBytes(probe, []);
        File.Delete(probe);
    }

    // The system drops the claim of a killed program by itself. The file lies beside the folder, whose content may be sent
    // elsewhere or replaced as a whole.
    FileStream Claim()
    {
        try
        {
            return new FileStream(DataFolder + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            throw new GameAlreadyRunningException(DataFolder);
        }
    }
}
