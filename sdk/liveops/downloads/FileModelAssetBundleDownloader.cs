namespace KestRune.LiveOps;

/// <summary>Makes a file of the bundle that a model names.</summary>
public sealed class FileModelAssetBundleDownloader(IAssetBundleDownloader assetBundleDownloader) : ILiveOpsFileDownloader
{
    public async Task<ILiveOpsFile?> DownloadFileAsync(DownloadFileModel model)
    {
        if (model.DownloadAssetBundleModel is not { AssetBundleManifestUrl: { } manifestUrl, AssetBundleUrl: { } url }) return null;
        if (await assetBundleDownloader.LoadAssetBundleInformationAsync(manifestUrl) is not ({ } name, var hash)) return null;
        var request = await assetBundleDownloader.DownloadAssetBundleAsync(url, hash, name);

        // A bundle that breaks the rules is refused now, before the game is promised a creative.
        (await AssetBundle.OpenAsync(request)).Unload();
        return new AssetBundleLiveOpsFile(request);
    }
}
