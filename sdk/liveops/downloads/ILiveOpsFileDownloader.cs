namespace KestRune.LiveOps;

/// <summary>Fetches the file with a creative's template, or none when there is none to be had.</summary>
public interface ILiveOpsFileDownloader
{
    Task<ILiveOpsFile?> DownloadFileAsync(DownloadFileModel model);
}
