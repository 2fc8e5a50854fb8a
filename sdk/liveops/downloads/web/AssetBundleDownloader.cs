using Engine;
using KestRune.LiveOps;

namespace Kestrune.LiveOps.AssetBundleDownloading;

/// <summary>Asks for a bundle until it comes, and keeps it on the disk under its name and hash.</summary>
public sealed class AssetBundleDownloader(ILiveOpsLogger logger)
{
    public const string CacheDirectory = "/LiveOps/Bundles";

    const int DelayBetweenAttempts = 500;

    static readonly TimeSpan AttemptLimit = TimeSpan.FromSeconds(10);

    // There is a time limit because every later creative waits for this download.
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    static RunningGame Game => RunningGame.Current;

    /// <param name="url">Where it is.</param>
    /// <param name="withCaching">For a bundle, whose hash is known; not for a manifest.</param>
    /// <param name="hash">The hash of the content that is wanted.</param>
    /// <param name="assetBundleName">Its name in the manifest.</param>
    /// <exception cref="BundleException">It did not come, or is not what the manifest promised.</exception>
    public async Task<AssetBundleRequest> LoadAssetBundleAsyncInternal(string url, bool withCaching, UInt128 hash, string assetBundleName)
    {
        if (!withCaching) return new(url, await Download(url));
        if (!CacheFile.IsPlainName(assetBundleName)) throw new BundleException(url, $"its name \"{assetBundleName}\" is no plain file name");

        var path = $"{Game.Device.DataFolder}{CacheDirectory}/{assetBundleName}.{BundleHash.Text(hash)}";
        if (SafeFile.ReadBytes(path) is { } kept && BundleHash.Of(kept) == hash) return new(url, kept);

        var content = await Download(url);
        if (BundleHash.Of(content) != hash) throw new BundleException(url, "its hash is not the one in its manifest");
        CacheFile.TryWrite(path, content);
        return new(url, content);
    }

    static bool ShouldLoop(TimeSpan start) => Game.Clock.SinceStart - start < Patience;

    async Task<byte[]> Download(string url)
    {
        for (var start = Game.Clock.SinceStart; ShouldLoop(start); await Game.Clock.Delay(DelayBetweenAttempts))
        {
            // Allow twice the limit, so that a file which is too large can be told from a broken connection and is not retried.
            var request = new WebRequest(url) { LongestAnswer = 2 * AssetBundle.MostBytes };
            var arrived = await SendAssetBundleRequestAsync(request);
            if (request.ReceivedBytes > AssetBundle.MostBytes) throw new BundleException(url, $"it is larger than {AssetBundle.MostBytes} bytes");
            if (arrived) return request.ResponseBytes;
        }

        throw new BundleException(url, $"it did not come within {Patience.TotalMinutes} minutes");
    }

    async Task<bool> SendAssetBundleRequestAsync(WebRequest request)
    {
        request.TimeLimit = AttemptLimit;
        await request.Send();
        if (request.Result == WebResult.Success) return true;
        logger.Log($"[KRNLiveOps][AssetBundles] WebRequest failed with error code: {request.ResponseCode}");
        return false;
    }
}
