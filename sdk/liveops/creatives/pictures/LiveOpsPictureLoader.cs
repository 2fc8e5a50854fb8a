/*
 * Adapts PictureDownloader to IPictureLoader: it awaits the download and passes on the Texture
 * from the result.
 */
using Engine;
using Kestrune.LiveOps.AssetBundleDownloading;

namespace KestRune.LiveOps;

/// <summary>Fetches pictures from the web.</summary>
public sealed class LiveOpsPictureLoader(PictureDownloader pictureDownloader) : IPictureLoader
{
    public async Task<Texture?> LoadPictureAsync(string url) => (await pictureDownloader.DownloadPictureAsync(url)).Texture;
}
