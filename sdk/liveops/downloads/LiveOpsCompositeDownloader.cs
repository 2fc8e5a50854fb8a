namespace KestRune.LiveOps;

/// <summary>Every way in which this client can get a file, which is as a bundle.</summary>
public sealed class LiveOpsCompositeDownloader(ILiveOpsLogger logger, ILiveOpsFilesInUse filesInUse, IAssetBundleDownloader bundles)
    : CompositeDownloader(new RuntimeCacheDownloader(new FileModelAssetBundleDownloader(bundles), logger, filesInUse));
