/*
 * Stores a texture as PNG bytes under the given directory and decodes it on loading. The file name
 * is used as it comes, so the caller checks it first, as LiveOpsPictureCache does.
 */
using Engine;
using Kestrune.LiveOps.AssetBundleDownloading;

namespace KestRune.LiveOps;

/// <summary>Keeps one picture as a PNG file.</summary>
public sealed class PictureDataCache(string pictureFileName, string cacheDirectory, ILiveOpsLogger logger) : IDataCache<Texture>
{
    readonly string path = $"{cacheDirectory}/{pictureFileName}";

    /// <summary>A damaged file gives a tiny blank picture.</summary>
    public Texture? LoadData()
    {
        if (SafeFile.ReadBytes(path) is not { } content)
        {
            logger.Log($"[KRNLiveOps][Pictures] Picture data not found in cache: {path}");
            return null;
        }

        logger.Log($"[KRNLiveOps][Pictures] Picture data loaded: {path}");
        // The blank picture is not null, so PictureCreativeModelProcessor takes it as found and
        // does not download.
        return PictureDownloader.Decode(pictureFileName, content) ?? new Texture(pictureFileName, 2, 2, static _ => { });
    }

    public void CacheData(Texture? data)
    {
        if (data != null && CacheFile.TryWrite(path, data.ToPng())) logger.Log($"[KRNLiveOps][Pictures] Picture data cached: {path}");
    }
}
