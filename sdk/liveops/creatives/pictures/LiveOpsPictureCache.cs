using Engine;

namespace KestRune.LiveOps;

/// <summary>Keeps each picture under the last part of its address. One whose address ends in no plain file name is not kept.</summary>
public sealed class LiveOpsPictureCache(string picturesCachePath, ILiveOpsLogger logger) : IPictureCache
{
    public Texture? LoadTexture(string url) => FileFor(url)?.LoadData();

    public void CacheTexture(string url, Texture texture) => FileFor(url)?.CacheData(texture);

    PictureDataCache? FileFor(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address)) return null;
        var name = Uri.UnescapeDataString(address.AbsolutePath.Split('/')[^1]);
        return CacheFile.IsPlainName(name) ? new PictureDataCache(name, picturesCachePath, logger) : null;
    }
}
