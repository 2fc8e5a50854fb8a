namespace KestRune.LiveOps;

/// <summary>Fetches the file with a creative's template; null when it cannot be fetched.</summary>
public interface ILiveOpsFileDownloader
{
    Task<ILiveOpsFile?> DownloadFileAsync(DownloadFileModel model);
}
