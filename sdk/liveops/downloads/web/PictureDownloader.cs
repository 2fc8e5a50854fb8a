/*
 * Sends one request with limits on time and size, decodes a successful answer in the background,
 * and returns the web result together with the texture or null.
 */
using Engine;
using KestRune.LiveOps;

namespace Kestrune.LiveOps.AssetBundleDownloading;

/// <summary>Asks for a picture, once.</summary>
public sealed class PictureDownloader(ILiveOpsLogger logger)
{
    const int LargestSide = 2048;
    /// <summary>
    /// 16 &lt;&lt; 20 is 16 × 1,048,576 = 16,777,216 bytes.
    /// </summary>
    const int LongestFile = 16 << 20;

    // There is a time limit because the later creatives wait for this download.
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    public async Task<PictureRequest> DownloadPictureAsync(string url)
    {
        var request = new WebRequest(url) { TimeLimit = Patience, LongestAnswer = LongestFile };
        await request.Send();
        var texture = request.Result == WebResult.Success ? await RunningGame.Current.Background.Run(() => Decode(url, request.ResponseBytes)) : null;
        if (texture != null) logger.Log($"[KRNLiveOps][Pictures] Picture data downloaded: {url}");
        else logger.LogError($"[KRNLiveOps][Pictures] Picture data download failed: {url}");
        // Result speaks only of the transfer: an answer that came but is no picture gives Success
        // with a null texture, so callers must check the texture as well.
        return new PictureRequest(request.Result, texture);
    }

    internal static Texture? Decode(string name, byte[] content)
    {
        try
        {
            return Texture.FromImage(name, content, LargestSide);
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}
