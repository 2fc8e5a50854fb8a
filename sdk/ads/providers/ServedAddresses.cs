using Engine;
using KestRune;
using Kestrune.Ads.Proxy;
using Platform;

namespace Kestrune.Ads;

/// <summary>Downloads from addresses that a server has named, and makes sure that none leads to a file of the player's.</summary>
static class ServedAddresses
{
    static readonly PerGame<HashSet<string>> discarded = new(() => []);

    /// <summary>The file in the download cache, or null. The downloader alone would also accept a local path.</summary>
    public static async Task<string?> DownloadServedFile(this IProxy proxy, string? url)
    {
        if (WebAddress.IsOne(url)) return await proxy.DownloadFile(OwnServer.InPlaceOf(url));
        return url?.StartsWith("resources://", StringComparison.Ordinal) == true ? await proxy.DownloadFile(url) : null;
    }

    /// <summary>
    /// Takes a damaged download out of the cache, where a hotel's login page would otherwise stand for the file for good. Only once
    /// in a run, since the server's own copy may be the damaged one; false after that.
    /// </summary>
    public static bool DiscardDamaged(string path)
    {
        if (!discarded.Value.Add(path)) return false;
        FileDownloader.Instance.Discard(path);
        return true;
    }
}
