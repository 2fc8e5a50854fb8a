using Engine;

namespace KestRune.LiveOps;

/// <summary>Fetches a picture, or none when it is not to be had.</summary>
public interface IPictureLoader
{
    Task<Texture?> LoadPictureAsync(string url);
}
