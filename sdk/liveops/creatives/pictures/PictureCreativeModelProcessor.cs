using Engine;

namespace KestRune.LiveOps;

/// <summary>Fetches the pictures of a model's picture elements. One that cannot be fetched is left out.</summary>
public sealed class PictureCreativeModelProcessor(ILiveOpsLogger logger, IPictureCache pictureCache, IPictureLoader pictureLoader)
    : ICreativeModelProcessor
{
    public async Task ProcessCreativeModelAsync(CreativeModel model)
    {
        foreach (var picture in PicturesOf(model)) picture.Holders++;
        foreach (var picture in PicturesOf(model))
        {
            if (picture is not { PictureTexture: null or { Destroyed: true }, Url: { } url }) continue;
            picture.PictureTexture = pictureCache.LoadTexture(url) ?? await Download(url);
        }
    }

    public void ReleaseCreativeModel(CreativeModel model)
    {
        foreach (var picture in PicturesOf(model))
        {
            picture.Holders = Math.Max(0, picture.Holders - 1);
            if (picture.Holders == 0) picture.PictureTexture?.Destroy();
        }
    }

    static IEnumerable<PictureLayoutValue> PicturesOf(CreativeModel model) =>
        model.Elements<PictureLayoutValue>().Select(element => element.Value);

    async Task<Texture?> Download(string url)
    {
        logger.Log($"[KRNLiveOps][Pictures] Picture data not found in cache {url} and will be downloaded.");
        var texture = await pictureLoader.LoadPictureAsync(url);
        if (texture != null) pictureCache.CacheTexture(url, texture);
        return texture;
    }
}
