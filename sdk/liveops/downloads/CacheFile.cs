using System.Text;
using Engine;

namespace KestRune.LiveOps;

/// <summary>Handles cache files whose names come from a server.</summary>
static class CacheFile
{
    const int LongestName = 160;
    const long MostBytesInFolder = 64 << 20;

    /// <summary>Whether it names a file in one folder, and nothing else, on every system.</summary>
    public static bool IsPlainName(string name) =>
        name is [.., not ('.' or ' ')]
        && Encoding.UTF8.GetByteCount(name) <= LongestName
        && !name.Contains("..", StringComparison.Ordinal)
        && !name.Any(letter => char.IsControl(letter) || "<>:\"/\\|?*".Contains(letter))
        && !IsDevice(name.Split('.')[0].TrimEnd().ToUpperInvariant());

    public static bool TryWrite(string path, byte[] content)
    {
        try
        {
            MakeRoom(Path.GetDirectoryName(path)!, content.Length);
            SafeFile.WriteBytes(path, content);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            RunningGame.Current.Journal.Warning($"[KRNLiveOps][Files] {path} is not kept, and will be fetched again: {error.Message}");
            return false;
        }
    }

    /// <summary>Nobody says when a campaign is over, so the oldest files go. One that is still wanted is fetched again.</summary>
    static void MakeRoom(string folder, long bytes)
    {
        foreach (var file in FolderWalk.EnumerateFilesSafe(folder).OrderByDescending(static file => file.LastWriteTimeUtc))
        {
            bytes += file.Length;
            if (bytes > MostBytesInFolder) file.Delete();
        }
    }

    static bool IsDevice(string stem) =>
        stem is "CON" or "PRN" or "AUX" or "NUL" or "CONIN$" or "CONOUT$"
        || (stem.Length == 4 && stem[..3] is "COM" or "LPT" && char.IsNumber(stem[3]));
}
