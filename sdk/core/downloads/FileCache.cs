/*
 * Maps an address to a path in the folder, and makes sure that a copy the game already has lies
 * there. PathOf does more than compute a name: it may write a packaged file or move one stored
 * under an older name, so a caller can test the path with File.Exists right afterwards. The
 * settings, read once on first use, can point an address to a packaged file.
 */
using System.Security.Cryptography;
using System.Text;
using Engine;
using Kestrune.Logging;

namespace KestRune;

/// <summary>The folder of fetched files. Each is named by a hash of its address.</summary>
sealed class FileCache
{
    const string ResourceScheme = "resources://";

    FileDownloaderSettings? settings;

    public string Folder { get; set; } = Path.Combine(RunningGame.Current.Files.DataFolder, "FileDownloader");

    FileDownloaderSettings Settings => settings ??=
        JSON.DeserializeFromResources<FileDownloaderSettings?>("FileDownloader", null, optional: true) ?? new FileDownloaderSettings();

    public string PathOf(string url)
    {
        var withoutExtension = Path.Combine(Folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(url))));
        var path = withoutExtension + ExtensionOf(url);
        // The order decides which copy wins: Rename leaves an existing target alone, so packaged
        // bytes come before either older file.
        BringPackaged(url, path);
        Rename(Path.Combine(Folder, EarlierNameOf(url)), path);
        Rename(withoutExtension, path);
        return path;
    }

    /// <summary>
    /// Only files directly in the folder count, not those in subfolders; full paths keep ".." from
    /// misleading the comparison.
    /// </summary>
    public bool Holds(string path) =>
        Path.GetDirectoryName(Path.GetFullPath(path)) == Path.TrimEndingDirectorySeparator(Path.GetFullPath(Folder));

    /// <summary>
    /// Taken from the path part alone, so "a.png?v=2" gives ".png".
    /// </summary>
    static string ExtensionOf(string url) =>
        Path.HasExtension(url) && Uri.TryCreate(url, UriKind.Absolute, out var address) ? Path.GetExtension(address.AbsolutePath) : "";

    /// <summary>Another version of the game may bring another file under the same name.</summary>
    void BringPackaged(string url, string path)
    {
        var source = Settings.Predownloaded.GetValueOrDefault(url, url);
        if (!source.StartsWith(ResourceScheme, StringComparison.Ordinal)) return;
        if (RunningGame.Current.Resources.Bytes(source[ResourceScheme.Length..]) is not { } packaged) return;
        if (File.Exists(path) && SharedFile.ReadBytes(path).AsSpan().SequenceEqual(packaged)) return;
        SafeFile.WriteBytes(path, packaged);
    }

    // Before there were hashes the address itself was the name.
    static string EarlierNameOf(string url) =>
        url.Replace('.', '_').Replace(':', '_').Replace('?', '_').Replace('/', '_').Replace('\\', '_') + Path.GetExtension(url);

    static void Rename(string from, string to)
    {
        if (File.Exists(to) || !File.Exists(from)) return;
        File.Move(from, to);
        Log.Logger.Info?.Log($"[RORIDU][FD] File migrated \nfrom: {from} \nto: {to}");
    }
}
