using Kestrune.Ads.Proxy;
using Kestrune.Logging;
using static Kestrune.Ads.KestruneAds.KestruneAdProvider;

namespace Kestrune.Ads.KestruneAds;

/// <summary>Keeps the videos of the configured house ads on the device, and deletes those that have left the configuration.</summary>
public sealed class VideoDownloader(AdManager adManager, IProxy proxy)
{
    readonly ILogger logger = Log.Logger;
    readonly Dictionary<string, string> files = [];

    /// <summary>The file of each video that is ready, by its address.</summary>
    public IReadOnlyDictionary<string, string> DownloadedFilePaths => files;

    public IReadOnlyCollection<string> DownloadedVideos => files.Keys;

    public KestruneInterstitialsConfig? Config => adManager.Config?.KestruneAds?.Interstitials;

    public bool IsConfigured => Config?.Creatives is { Count: > 0 };

    public IEnumerable<KestruneCreative> Creatives => Config?.Creatives?.OfType<KestruneCreative>() ?? [];

    /// <summary>A video that is in the cache is ready when this returns. One that fails is tried again by the next call.</summary>
    public void StartPreDownloadingVideos()
    {
        logger.Info?.Log($"{Prefix} Starting video predownload");
        if (!IsConfigured) logger.Warning?.Log($"{Prefix} No creatives found in configuration, videos won't be downloaded");
        var current = new List<string>();
        foreach (var creative in Creatives)
        {
            if (creative.VideoUrl is not { Length: > 0 } url)
            {
                logger.Warning?.Log($"{Prefix} Creative with ID {creative.Id} has empty video URL");
                continue;
            }

            current.Add(url);
            _ = DownloadAndDoEverything(url);
            logger.Info?.Log($"{Prefix} Started downloading video, URL: {url}");
        }

        CleanupUnusedVideoFiles(current);
    }

    public void CleanupUnusedVideoFiles(List<string>? currentVideoUrls)
    {
        foreach (var url in DownloadedVideos.Except(currentVideoUrls ?? []).ToList())
        {
            Guard.Run(() =>
            {
                if (File.Exists(files[url])) File.Delete(files[url]);
                files.Remove(url);
                logger.Info?.Log($"{Prefix} Removed URL from cache: {url}");
            });
        }
    }

    /// <summary>A video that could not be played is not ready until it has been fetched anew.</summary>
    public void Replace(string url)
    {
        if (files.Remove(url, out var path) && ServedAddresses.DiscardDamaged(path)) _ = DownloadAndDoEverything(url);
    }

    /// <summary>The path of the file; empty when there is none.</summary>
    public async Task<string> DownloadAndDoEverything(string url)
    {
        try
        {
            if (await proxy.DownloadServedFile(url) is { Length: > 0 } path)
            {
                logger.Info?.Log($"{Prefix} Successfully downloaded video: {url}");
                return files[url] = path;
            }

            logger.Error?.Log($"{Prefix} Failed to download video: {url}");
        }
        catch (Exception error)
        {
            logger.Error?.Log($"{Prefix} Exception when downloading video: {url}, Error: {error.Message}");
        }

        return "";
    }
}
