using System.Collections.Concurrent;

namespace Engine;

/// <summary>The folder in which progress is kept. Only one running copy of the game can hold it.</summary>
public sealed class GameFiles : IDisposable
{
    readonly RunningGame game;
    readonly DiskFlush flush;
    readonly FileStream? claim;
    readonly ConcurrentDictionary<string, bool> leftAlone = [];

    internal GameFiles(RunningGame game)
    {
        this.game = game;
        Unsaved = new UnsavedChanges(game);
        flush = new DiskFlush(game.Journal);
        DataFolder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(game.Setup.DataFolder));
        try
        {
            FolderChange.Recover(DataFolder);
            TryToWrite();
            claim = Claim(DataFolder);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Playing without saving is better than not starting.
            game.Journal.Error(
                $"Progress of this game will not be kept: {error.Message} "
                + $"Start with {GameFolders.Argument} FOLDER to keep it elsewhere.");
            DataFolder = CopyOf(DataFolder);
        }
    }

    public string DataFolder { get; }

    /// <summary>False when the data folder cannot be written, so that progress is lost when the game ends.</summary>
    public bool KeepsProgress => claim != null;

    public UnsavedChanges Unsaved { get; }

    internal List<OpenFile> OpenFiles { get; } = [];

    /// <summary>Returns when everything written so far has reached the disk.</summary>
    public void WaitUntilSafe() => flush.Wait();

    public void Dispose()
    {
        flush.Wait();
        while (OpenFiles.Count > 0) OpenFiles[^1].Dispose();
        if (claim == null) Directory.Delete(DataFolder, recursive: true);
        else claim.Dispose();
    }

    internal static bool IsClaimed(string dataFolder)
    {
        try
        {
            if (File.Exists(LockOf(dataFolder))) Claim(dataFolder).Dispose();
            return false;
        }
        catch (GameAlreadyRunningException)
        {
            return true;
        }
    }

    /// <summary>Protects a file that could not be read: nothing is written over it until the next start.</summary>
    internal void LeaveAlone(string path, Exception why)
    {
        if (!leftAlone.TryAdd(Path.GetFullPath(path), true)) return;
        game.Journal.Error($"{path} cannot be opened, and is left as it is until the next start: {why.Message}");
    }

    internal void AboutToTouch(string path) => game.Setup.DiskTrouble?.Invoke(path);

    internal void AboutToChange(string path)
    {
        if (leftAlone.ContainsKey(Path.GetFullPath(path))) throw new IOException($"{path} could not be read, so it is not written either.");
        AboutToTouch(path);
    }

    internal void SwapAndFlush(string path, Action swap)
    {
        AboutToTouch(path);
        flush.Add(path, after: swap);
    }

    static string LockOf(string dataFolder) => dataFolder + ".lock";

    // A game that cannot save works on a copy, so that it still starts from the player's progress.
    static string CopyOf(string folder)
    {
        var copy = Directory.CreateTempSubdirectory("unsaved-game-").FullName;
        if (!Directory.Exists(folder)) return copy;
        var everything = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        foreach (var file in Directory.EnumerateFiles(folder, "*", everything))
        {
            try
            {
                var target = Path.Combine(copy, Path.GetRelativePath(folder, file));
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.WriteAllBytes(target, SharedFile.ReadBytes(file));
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // Skip this file; the others may be enough.
            }
        }

        return copy;
    }

    void TryToWrite()
    {
        AboutToTouch(DataFolder);
        Directory.CreateDirectory(DataFolder);
        var probe = Path.Combine(DataFolder, ".probe");
        File.WriteAllBytes(probe, []);
        File.Delete(probe);
    }

    // The system releases the lock of a killed program by itself. The lock file lies beside the folder, because the folder may be exported
    // or replaced as a whole.
    static FileStream Claim(string dataFolder)
    {
        try
        {
            return new FileStream(LockOf(dataFolder), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            throw new GameAlreadyRunningException(dataFolder);
        }
    }
}
