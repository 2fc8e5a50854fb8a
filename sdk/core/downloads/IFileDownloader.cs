using Engine;

namespace KestRune;

/// <summary>Fetches files once and serves them from the disk from then on, also in later runs of the game.</summary>
public interface IFileDownloader
{
    string DownloadPath { get; set; }

    int MaxConcurrentDownloads { get; set; }

    /// <summary>Where the file of that address lies, or will lie.</summary>
    string LocalFilenameForUrl(string url);

    bool FileAlreadyDownloaded(string? url);

    /// <summary>The path of the file; null when it could not be fetched. A path on this machine comes back as it is.</summary>
    /// <param name="progressCallback">Called from time to time with the progress, from 0 to 1.</param>
    Task<string?> DownloadFile(string url, Action<float>? progressCallback = null);

    /// <summary>The picture at that address, shared by all callers; null when there is none.</summary>
    /// <inheritdoc cref="DownloadFile"/>
    Task<Texture?> DownloadTexture(string? url, Action<float>? progressCallback = null);

    /// <summary>A new <see cref="Picture"/> that shows all of that address's picture; null when there is none.</summary>
    /// <inheritdoc cref="DownloadFile"/>
    Task<Picture?> DownloadSprite(string? url, Action<float>? progressCallback = null);

    /// <summary>Drops a picture from memory, but keeps its file. False when it was not loaded.</summary>
    bool RemoveFromCache(string? url);
}
