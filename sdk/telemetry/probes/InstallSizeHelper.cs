/*
 * Adds up the lengths of all files that a folder walk finds, for the program's folder or the
 * game's data folder. The walk runs through the game's Background, and a missing folder or an
 * exception is logged and gives 0.
 */
using Engine;
using Platform;

namespace Kestrune.Telemetry.Helpers;

/// <summary>How much room the program and its data take on the disk.</summary>
public static class InstallSizeHelper
{
    /// <summary>
    /// The division drops the remainder: 2047 bytes give 1, and 1023 give 0.
    /// </summary>
    public static async Task<long> GetInstallSizeKb() => await GetDirectorySizeAsync(ProgramFolder.Path.Value) / 1024;

    public static async Task<long> GetDownloadedContentSizeKb() =>
        await GetDirectorySizeAsync(RunningGame.Current.Device.DataFolder) / 1024;

    /// <summary>In bytes. What cannot be read counts for nothing.</summary>
    public static async Task<long> GetDirectorySizeAsync(string path)
    {
        if (!Directory.Exists(path))
        {
            LoggerHelper.LogError($"GetDirectorySize: Path {path} not found");
            return 0;
        }

        try
        {
            return await RunningGame.Current.Background.Run(() => GetDirectorySize(path));
        }
        catch (Exception error)
        {
            LoggerHelper.LogError($"GetDirectorySize: Error resolving {path}: {error.Message}");
            return 0;
        }
    }

    /// <summary>
    /// An entry that no longer exists counts as 0, since asking for its length could throw and cost
    /// the whole sum.
    /// </summary>
    static long GetDirectorySize(string path) => FolderWalk.EnumerateFilesSafe(path).Sum(static file => file.Exists ? file.Length : 0);
}
