using Engine;

namespace KestRune.LiveOps;

/// <summary>Keeps pictures from one run to the next.</summary>
public interface IPictureCache
{
    Texture? LoadTexture(string url);

    void CacheTexture(string url, Texture texture);
}
