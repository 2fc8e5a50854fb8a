using Engine;

namespace KestRune.LiveOps;

/// <summary>Fetches a picture; null when it cannot be fetched.</summary>
public interface IPictureLoader
{
    Task<Texture?> LoadPictureAsync(string url);
}
