/*
 * Turns a web address into a file on disk and, if asked, into a texture. DownloadFile answers from
 * the cache folder, joins a transfer already running for the same address, or starts one that
 * waits for a free place, fetches the content and writes it in the background. DownloadTexture
 * builds on that and keeps its successful tasks, so later callers share one texture. A failed
 * transfer, unpacking or write is logged or journaled and gives null. No lock guards the
 * dictionaries and the counter, so calls have to come from one thread.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using Engine;
using Kestrune.Logging;

namespace KestRune;

/// <inheritdoc/>
public sealed class FileDownloader : IFileDownloader
{
    /// <summary>Without a time limit, a connection that died silently would keep its place in the queue for ever.</summary>
    static readonly TimeSpan LongestDownload = TimeSpan.FromMinutes(10);

    static readonly PerGame<FileDownloader> instance = new(() => new FileDownloader());

    readonly FileCache cache = new();
    readonly Dictionary<string, Task<string?>> downloadingFiles = [];
    readonly Dictionary<string, Task<Texture?>> downloadingTextures = [];
    int activeDownloads;
    Completion downloadEnded = new();

    public static FileDownloader Instance => instance.Value;

    /// <summary>
    /// A new folder applies to later requests only: files are not moved, and a running download
    /// keeps the path it began with.
    /// </summary>
    public string DownloadPath
    {
        get => cache.Folder;
        set => cache.Folder = value;
    }

    /// <summary>
    /// Has to be at least 1, or no transfer can start. Raising it does not wake waiting requests;
    /// they look again when a transfer ends.
    /// </summary>
    public int MaxConcurrentDownloads { get; set; } = 3;

    /// <summary>Such an address is handed back as it is, so none that a server has named may be one.</summary>
    public static bool IsLocalPath(string url) => url.StartsWith('/') || Path.IsPathFullyQualified(url);

    public string LocalFilenameForUrl(string url) => cache.PathOf(url);

    /// <summary>
    /// Asking can itself put a packaged or renamed file in place, because the path comes from the
    /// cache's PathOf.
    /// </summary>
    public bool FileAlreadyDownloaded(string? url) => !string.IsNullOrEmpty(url) && File.Exists(LocalFilenameForUrl(url));

    public async Task<string?> DownloadFile(string url, Action<float>? progressCallback = null)
    {
        Log.Logger.Info?.Log($"[RORIDU][FD] Downloading \"{url}\"");
        if (IsLocalPath(url))
        {
            Log.Logger.Info?.Log($"[RORIDU][FD] File \"{url}\" is already a local path");
            return url;
        }

        var path = LocalFilenameForUrl(url);
        Log.Logger.Verbose?.Log($"[RORIDU][FD] File \"{url}\" cached path is \"{path}\"");
        // Checked only after the path was made, so a file that came with the game counts as cached
        // and needs no transfer.
        var isCached = File.Exists(path);
        Log.Logger.Info?.Log($"[RORIDU][FD] File \"{url}\" is {(isCached ? "" : "not ")}cached");
        if (isCached) return path;

        // Later callers share the first one's task and result; their own progress callbacks are
        // not called.
        if (downloadingFiles.TryGetValue(url, out var running))
        {
            Log.Logger.Info?.Log($"[RORIDU][FD] File \"{url}\" is already being downloaded");
            return await running;
        }

        try
        {
            return await (downloadingFiles[url] = Download(url, path, progressCallback));
        }
        finally
        {
            // Removed after a failure too, so that the next request tries again instead of getting
            // the old null.
            downloadingFiles.Remove(url);
        }
    }

    /// <summary>For an address that a server has named: the player's own files are none of its business.</summary>
    public async Task<string?> DownloadServedFile(string url)
    {
        if (!IsLocalPath(url)) return await DownloadFile(url);
        Log.Error($"[RORIDU][FD] File \"{url}\" is not read: the server has to name a web address");
        return null;
    }

    public async Task<Texture?> DownloadTexture(string? url, Action<float>? progressCallback = null)
    {
        if (string.IsNullOrWhiteSpace(url)) return null;
        if (!downloadingTextures.TryGetValue(url, out var loading))
        {
            loading = downloadingTextures[url] = LoadTexture(url, progressCallback);
        }

        var texture = await loading;
        // A failure must not stay, or the address would give null from then on. The comparison
        // spares a newer load, which may have taken the place if RemoveFromCache was called during
        // the wait.
        if (texture == null && downloadingTextures.GetValueOrDefault(url) == loading) downloadingTextures.Remove(url);
        return texture;
    }

    public async Task<Picture?> DownloadSprite(string? url, Action<float>? progressCallback = null) =>
        await DownloadTexture(url, progressCallback) is { } texture ? new Picture(texture) : null;

    /// <summary>
    /// Also forgets a load that is still running: those who wait for it get its texture, while the
    /// next request starts another.
    /// </summary>
    public bool RemoveFromCache(string? url) => !string.IsNullOrWhiteSpace(url) && downloadingTextures.Remove(url);

    /// <summary>Deletes a useless download, so that the next request fetches it again. Files outside the cache are left alone.</summary>
    public void Discard(string path)
    {
        try
        {
            if (cache.Holds(path)) SafeFile.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            RunningGame.Current.Journal.Exception(error);
        }
    }

    /// <summary>
    /// A file from a ".gz" address is stored unpacked, although its name keeps that extension, so
    /// readers must not unpack it again.
    /// </summary>
    async Task<string?> Download(string url, string path, Action<float>? progressCallback)
    {
        try
        {
            if (await TransferInTurn(url, progressCallback) is not { } content) return null;

            // Large files take a while to unpack and to write.
            var isPacked = url.EndsWith(".gz", StringComparison.Ordinal);
            await RunningGame.Current.Background.Run(() => SafeFile.WriteBytes(path, isPacked ? Unpack(content) : content));
            return path;
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            return null;
        }
    }

    async Task<byte[]?> TransferInTurn(string url, Action<float>? progressCallback)
    {
        while (activeDownloads >= MaxConcurrentDownloads) await downloadEnded.Task;
        // No await stands between the check and this step, so two woken requests cannot take the
        // same place. With a limit of 3 and five requests, two wait; when one transfer ends both
        // wake, one goes on and the other waits again.
        activeDownloads++;
        try
        {
            return await Transfer(url, progressCallback);
        }
        finally
        {
            // The count drops before the waiters are woken, since each checks it again. A
            // completed signal cannot hold anyone back, so later waiters need a new one.
            activeDownloads--;
            downloadEnded.Complete();
            downloadEnded = new Completion();
        }
    }

    static async Task<byte[]?> Transfer(string url, Action<float>? progressCallback)
    {
        Log.Logger.Info?.Log($"[RORIDU][FD] Starting download \"{url}\"");
        var clock = RunningGame.Current.Clock;
        var start = clock.SinceStart;
        var request = new WebRequest(url) { TimeLimit = LongestDownload };
        var sent = request.Send();
        // Each wait ends with the request or after the delay, whichever is first, so progress is
        // reported even while nothing else happens.
        while (!request.IsDone)
        {
            progressCallback?.Invoke(request.Progress);
            await Waits.FirstOf(sent, clock.Delay(100));
        }

        progressCallback?.Invoke(request.Progress);
        var seconds = (clock.SinceStart - start).TotalSeconds;
        if (request.Result != WebResult.Success)
        {
            Log.Logger.Info?.Log($"[RORIDU][FD] Download failed \"{url}\" with response code {request.ResponseCode} in {seconds} seconds");
            return null;
        }

        Log.Logger.Info?.Log($"[RORIDU][FD] Downloaded \"{url}\" {request.ReceivedBytes} bytes in {seconds} seconds");
        return request.ResponseBytes;
    }

    /// <summary>
    /// Checks the size before each write, so memory use stays bounded. Exceptions from here reach
    /// Download, which then writes no file.
    /// </summary>
    static byte[] Unpack(byte[] packed)
    {
        using var source = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var unpacked = new MemoryStream();
        var piece = new byte[1 << 16];
        for (int count; (count = source.Read(piece)) > 0; unpacked.Write(piece, 0, count))
        {
            // A small download can unpack to a thousand times its size.
            if (unpacked.Length + count > WebRequest.UsualLongestAnswer) throw new InvalidDataException("The packed file is too large.");
        }

        // The stream takes a file that was cut off for a short one; the true length stands at the end.
        var length = BinaryPrimitives.ReadUInt32LittleEndian(packed.AsSpan()[^4..]);
        // Gzip ends with the unpacked length modulo 2^32, lowest byte first: 300 bytes end in 2C
        // 01 00 00.
        return (uint)unpacked.Length == length ? unpacked.ToArray() : throw new InvalidDataException("The packed file is cut off.");
    }

    async Task<Texture?> LoadTexture(string url, Action<float>? progressCallback)
    {
        if (await DownloadFile(url, progressCallback) is not { } path) return null;
        try
        {
            return await RunningGame.Current.Background.Run(() => Texture.FromImage(url, SharedFile.ReadBytes(path)));
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            // Content that cannot be decoded would fail again on each request, so it is deleted.
            // After a read error the file may still be good and stays.
            if (error is not (IOException or UnauthorizedAccessException)) Discard(path);
            return null;
        }
    }
}
