using System.Diagnostics.CodeAnalysis;
using Kestrune.Ads.Proxy;
using Platform;

namespace Kestrune.Ads;

/// <summary>Addresses that a server has named. None of them may lead to a file of the player's.</summary>
static class ServedAddresses
{
    public static bool IsOnTheWeb([NotNullWhen(true)] string? url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    /// <summary>A file in the download cache, or none. The downloader itself would hand back a local path as it is.</summary>
    public static async Task<string?> DownloadServedFile(this IProxy proxy, string? url)
    {
        if (IsOnTheWeb(url)) return await proxy.DownloadFile(OwnServer.InPlaceOf(url));
        return url?.StartsWith("resources://", StringComparison.Ordinal) == true ? await proxy.DownloadFile(url) : null;
    }
}
