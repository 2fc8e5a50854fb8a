namespace Engine;

/// <summary>
/// Changes many files of a folder at once, so that a program killed at any moment leaves all the old ones or all the new. They
/// are gathered in a folder beside it, which then takes its place. Nobody else may use the folder meanwhile.
/// </summary>
public sealed class FolderChange : IDisposable
{
    const string Fresh = ".incoming";
    const string Old = ".replaced";

    readonly GameFiles files = RunningGame.Current.Files;
    readonly string folder;

    public FolderChange(string folder)
    {
        Recover(folder);
        this.folder = BehindLinks(folder);
        Directory.CreateDirectory(this.folder);
        ClearAway();
        Directory.CreateDirectory(this.folder + Fresh);
    }

    /// <summary>The file is for this user only, since it may hold tokens.</summary>
    /// <param name="place">A path below the folder. The caller has to check one that comes from outside.</param>
    public void Write(string place, byte[] content)
    {
        var path = Path.Combine(folder + Fresh, place);
        files.AboutToTouch(path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(content);
        file.Flush(flushToDisk: true);
    }

    /// <summary>Files that were not written stay as they are.</summary>
    /// <exception cref="IOException">Nothing has changed: the disk is full, or a folder or a link is in the way.</exception>
    public void Commit()
    {
        CarryOver(new DirectoryInfo(folder));
        KeepPermissions(folder, folder + Fresh);
        files.AboutToTouch(folder);
        Directory.Move(folder, folder + Old);
        files.AboutToTouch(folder);
        Directory.Move(folder + Fresh, folder);
    }

    public void Dispose()
    {
        Recover(folder);
        try
        {
            ClearAway();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            RunningGame.Current.Journal.Warning($"A folder beside {folder} is no longer needed, but cannot be deleted: {error.Message}");
        }
    }

    /// <summary>Brings the old folder back when a change ended between its two moves.</summary>
    internal static void Recover(string folder)
    {
        folder = BehindLinks(folder);
        var halfWay = !Directory.Exists(folder) && Directory.Exists(folder + Old) && Directory.Exists(folder + Fresh);
        if (halfWay) Directory.Move(folder + Old, folder);
    }

    // A player may have moved the folder to another disk, and left a link in its place.
    static string BehindLinks(string folder)
    {
        var named = new DirectoryInfo(folder);
        return Path.TrimEndingDirectorySeparator((named.LinkTarget == null ? named : named.ResolveLinkTarget(true)!).FullName);
    }

    static void KeepPermissions(string old, string fresh)
    {
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(fresh, File.GetUnixFileMode(old));
    }

    void ClearAway()
    {
        foreach (var leftover in new[] { folder + Old, folder + Fresh }.Where(Directory.Exists)) Directory.Delete(leftover, recursive: true);
    }

    void CarryOver(DirectoryInfo from)
    {
        foreach (var entry in from.GetFileSystemInfos())
        {
            var place = Path.GetRelativePath(folder, entry.FullName);
            var target = Path.Combine(folder + Fresh, place);
            if (entry.LinkTarget is { } link)
            {
                if (Path.Exists(target)) throw new IOException($"{entry.FullName} is a link, and nothing is written through one.");
                if (entry is DirectoryInfo) Directory.CreateSymbolicLink(target, link);
                else File.CreateSymbolicLink(target, link);
            }
            else if (entry is DirectoryInfo below)
            {
                Directory.CreateDirectory(target);
                CarryOver(below);
                KeepPermissions(entry.FullName, target);
            }
            else if (!File.Exists(target))
            {
                Write(place, SharedFile.ReadBytes(entry.FullName));
                KeepPermissions(entry.FullName, target);
            }
        }
    }
}
