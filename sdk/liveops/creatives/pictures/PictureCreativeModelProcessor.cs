/*
 * Gives a creative's picture elements their textures, from the cache or else by download, and
 * destroys them when the last holder lets go. Each ProcessCreativeModelAsync needs one matching
 * ReleaseCreativeModel, since Holders counts them. The list of held textures is shared by all
 * models and enforces the memory limit.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Fetches the pictures of a model's picture elements. One that cannot be fetched, or is beyond a limit, is left out.</summary>
public sealed class PictureCreativeModelProcessor(ILiveOpsLogger logger, IPictureCache pictureCache, IPictureLoader pictureLoader)
    : ICreativeModelProcessor
{
    const int MostInLayout = 16;

    // A file of a few kilobytes can be a picture of 16 MB, and a creative holds its pictures until it is closed, shown or not.
    const int MostMegabytesHeld = 64;

    readonly List<Texture> held = [];

    public async Task ProcessCreativeModelAsync(CreativeModel model)
    {
        // Counts every picture, even those past the limit, because the release goes over all of
        // them too. It is done before the first await, so a release during a download cannot drop
        // the count to zero.
        foreach (var picture in PicturesOf(model)) picture.Holders++;
        foreach (var picture in PicturesOf(model).Take(MostInLayout))
        {
            // Skips a picture without an address or with a live texture; a destroyed one is
            // fetched again.
            if (picture is not { PictureTexture: null or { Destroyed: true }, Url: { } url }) continue;
            if ((pictureCache.LoadTexture(url) ?? await Download(url)) is not { } texture) continue;
            if (!TryHold(texture))
            {
                texture.Destroy();
                Refuse(model, $"all creatives together hold at most {MostMegabytesHeld} MB of pictures");
                return;
            }

            picture.PictureTexture = texture;
        }

        if (PicturesOf(model).Count() > MostInLayout) Refuse(model, $"a layout has at most {MostInLayout}");
    }

    public void ReleaseCreativeModel(CreativeModel model)
    {
        foreach (var picture in PicturesOf(model))
        {
            picture.Holders = Math.Max(0, picture.Holders - 1);
            if (picture.Holders == 0) picture.PictureTexture?.Destroy();
        }

        held.RemoveAll(static texture => texture.Destroyed);
    }

    static IEnumerable<PictureLayoutValue> PicturesOf(CreativeModel model) =>
        model.Elements<PictureLayoutValue>().Select(element => element.Value);

    bool TryHold(Texture texture)
    {
        // At 4 bytes a pixel, a 2048 x 2048 picture takes 16 MB: four just fit, a fifth does not.
        // The long factor keeps large sizes from overflowing an int.
        var fits = held.Append(texture).Sum(static each => 4L * each.Width * each.Height) <= MostMegabytesHeld << 20;
        if (fits) held.Add(texture);
        return fits;
    }

    void Refuse(CreativeModel model, string limit) =>
        logger.LogError($"[KRNLiveOps][Pictures] The remaining pictures of creative {model.Id} are refused: {limit}.");

    async Task<Texture?> Download(string url)
    {
        logger.Log($"[KRNLiveOps][Pictures] Picture data not found in cache {url} and will be downloaded.");
        var texture = await pictureLoader.LoadPictureAsync(url);
        if (texture != null) pictureCache.CacheTexture(url, texture);
        return texture;
    }
}
