namespace KestRune.LiveOps;

/// <summary>Fetches one file at a time, so that a bundle which two creatives want is fetched once.</summary>
public sealed class LiveOpsQueuedDownloader(ILiveOpsFileDownloader fileDownloader, ILiveOpsLogger logger) : ILiveOpsFileDownloader
{
    readonly Turns turns = new();

    public async Task<ILiveOpsFile?> DownloadFileAsync(DownloadFileModel model)
    {
        var file = await turns.Take(() => fileDownloader.DownloadFileAsync(model));
        if (file == null) logger.LogError($"[KRNLiveOps][DownloadFileModel] Failed to download DownloadFileModel {model.BundleUrl}");
        return file;
    }
}
