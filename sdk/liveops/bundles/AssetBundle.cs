/*
 * Turns the data of a request into a scene template with its pictures. OpenAsync has Read check
 * the document and decode the pictures in the background, then counts the bundle as open and
 * builds the template. A broken rule in any of these steps releases what was made so far and
 * surfaces as a BundleException. Whoever receives the bundle must call Unload, which also gives
 * its pictures' share of the common limit back.
 */
using Engine;
using Kestrune.LiveOps.AssetBundleDownloading;

namespace KestRune.LiveOps;

/// <summary>An opened bundle: one template and its pictures, made from data alone.</summary>
sealed class AssetBundle
{
    public const int MostBytes = 4 << 20;

    const int Format = 1;
    const int MostPictures = 8;

    // One small file can be 128 MB of pictures, and a server can have any number of them shown at once.
    const int MostMegabytesOpen = 128;

    static readonly PerGame<List<AssetBundle>> open = new(static () => []);

    readonly Dictionary<string, Texture> pictures = [];

    public SceneObject Template { get; private set; } = null!;

    /// <exception cref="BundleException">It breaks a rule of the format.</exception>
    public static async Task<AssetBundle> OpenAsync(AssetBundleRequest request)
    {
        var game = RunningGame.Current;
        var bundle = new AssetBundle();
        try
        {
            var document = await game.Background.Run(() => bundle.Read(request));
            bundle.CountAsOpen();
            bundle.Template = new TemplateBuilder(game.Style, bundle.pictures).Build(document);
            return bundle;
        }
        catch (InvalidDataException error)
        {
            bundle.Unload();
            throw new BundleException(request.Url, error.Message);
        }
    }

    public void Unload()
    {
        // Works on a half-opened bundle too: Remove ignores one that was not counted yet, and the
        // template is destroyed only if it exists.
        open.Value.Remove(this);
        if (Template.Exists()) Template.Destroy();
        foreach (var picture in pictures.Values) picture.Destroy();
    }

    void CountAsOpen()
    {
        // Added before the sum so that its own pictures count. When the limit is exceeded,
        // OpenAsync unloads the bundle, which takes it off the list again.
        open.Value.Add(this);
        // Four bytes a pixel: a 1024 by 1024 picture counts as 4 MB, so 32 of them reach the limit
        // exactly and still pass.
        var bytes = open.Value.SelectMany(static bundle => bundle.pictures.Values).Sum(static each => 4L * each.Width * each.Height);
        if (bytes > MostMegabytesOpen << 20) throw new InvalidDataException($"the open bundles would hold over {MostMegabytesOpen} MB of pictures");
    }

    BundleDocument Read(AssetBundleRequest request)
    {
        var document = BundleJson.Read<BundleDocument>(request);
        if (document.Format != Format) throw new InvalidDataException($"its format is {document.Format}, not {Format}");
        if (document.Pictures.Count > MostPictures) throw new InvalidDataException($"it has more than {MostPictures} pictures");
        foreach (var (name, content) in document.Pictures)
        {
            if (!CacheFile.IsPlainName(name)) throw new InvalidDataException($"\"{name}\" is no plain name");
            // Each picture is stored as soon as it is decoded, so that Unload can destroy the
            // earlier ones when a later one fails.
            pictures[name] = PictureDownloader.Decode(name, content ?? [])
                ?? throw new InvalidDataException($"\"{name}\" is no picture, or too large a one");
        }

        return document;
    }
}
