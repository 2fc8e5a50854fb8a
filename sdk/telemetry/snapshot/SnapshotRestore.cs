using System.Text.RegularExpressions;
using Engine;
using Kestrune.Logging;
using Newtonsoft.Json;

namespace Kestrune.UserDataSnapshot;

/// <summary>
/// Fetches a served snapshot into a folder. The folder changes only when every file has come whole: half of one player and
/// half of another would be nobody's game.
/// </summary>
sealed partial class SnapshotRestore(string address, string folder)
{
    const string Tag = UserDataSnapshot.Tag;
    const int MostFiles = 10_000;
    const long MostBytes = 1L << 30;

    static readonly TimeSpan LongestFetch = TimeSpan.FromSeconds(30);

    readonly RunningGame game = RunningGame.Current;
    long fetchedBytes;

    /// <summary>Drives, hidden streams, the other separator and devices.</summary>
    [GeneratedRegex(@"[:\\]|(^|/)(CON|PRN|AUX|NUL|COM\d|LPT\d) *(\.|/|$)", RegexOptions.IgnoreCase)]
    private static partial Regex NoFileOnWindows();

    public async Task Run()
    {
        try
        {
            var manifest = await Fetch(SnapshotManifest.FileName);
            if (JsonConvert.DeserializeObject<SnapshotManifest>(manifest.ResponseText)?.Files is not { } names)
            {
                Log.Error($"{Tag} Failed to parse snapshot.json");
                return;
            }

            await Restore(names);
            game.Journal.Info($"{Tag} Snapshot restored from {address}");
        }
        catch (Exception error)
        {
            if (error is not (IOException or UnauthorizedAccessException or JsonException)) game.Journal.Exception(error);
            Log.Error($"{Tag} Failed to restore snapshot: {error.Message}");
        }
    }

    async Task Restore(List<string?> names)
    {
        if (names.Count > MostFiles) throw new IOException($"It has more than {MostFiles} files.");
        Log.Info($"{Tag} Restoring {names.Count} files from {address}");
        using var change = new FolderChange(folder);
        foreach (var name in names)
        {
            Log.Info($"{Tag} Restoring {name}");
            if (PlaceOf(name) is not { } place)
            {
                game.Journal.Warning($"{Tag} Failed to download {name}: it is no file inside the data folder");
                continue;
            }

            var content = (await Fetch(name!)).ResponseBytes;
            await game.Background.Run(() => change.Write(place, content));
        }

        await game.Background.Run(change.Commit);
    }

    /// <summary>The path below the folder, without any dots in between; null for a name that leads elsewhere.</summary>
    string? PlaceOf(string? name)
    {
        if (string.IsNullOrEmpty(name) || name.Contains('\0') || Path.IsPathRooted(name)) return null;
        if (OperatingSystem.IsWindows() && NoFileOnWindows().IsMatch(name)) return null;
        var inside = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        var target = Path.GetFullPath(name, inside);
        var isFileInside = target.StartsWith(inside, StringComparison.Ordinal) && !Path.EndsInDirectorySeparator(target);
        return isFileInside ? target[inside.Length..] : null;
    }

    async Task<WebRequest> Fetch(string name)
    {
        var request = new WebRequest($"{address}/{name}") { TimeLimit = LongestFetch };
        await request.Send();
        if (request.ResponseCode != 200 || request.Error != null)
        {
            throw new IOException($"Failed to download {name}: {request.Error ?? $"The server answered {request.ResponseCode}."}");
        }

        fetchedBytes += request.ResponseBytes.Length;
        return fetchedBytes <= MostBytes ? request : throw new IOException($"It has more than {MostBytes >> 20} MiB.");
    }
}
