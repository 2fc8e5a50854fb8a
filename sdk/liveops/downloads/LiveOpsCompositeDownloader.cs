namespace KestRune.LiveOps;

/// <summary>Combines all of the client's ways to get a file. The only one so far is a bundle.</summary>
public sealed class LiveOpsCompositeDownloader(ILiveOpsLogger logger, ILiveOpsFilesInUse filesInUse, IAssetBundleDownloader bundles)
    : CompositeDownloader(new RuntimeCacheDownloader(new FileModelAssetBundleDownloader(bundles), logger, filesInUse));
