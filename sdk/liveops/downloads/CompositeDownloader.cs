namespace KestRune.LiveOps;

/// <summary>Asks several downloaders in order, until one has the file.</summary>
public class CompositeDownloader(params ILiveOpsFileDownloader[]? liveOpsFileDownloaders) : ILiveOpsFileDownloader
{
    public async Task<ILiveOpsFile?> DownloadFileAsync(DownloadFileModel model)
    {
        foreach (var downloader in liveOpsFileDownloaders ?? [])
        {
            if (await downloader.DownloadFileAsync(model) is { } file) return file;
        }

        return null;
    }
}
