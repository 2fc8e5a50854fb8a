namespace Kestrune.LiveOps.AssetBundleDownloading;

/// <summary>A bundle or a manifest that has been fetched, from the web or from the disk, and not yet opened.</summary>
public sealed record AssetBundleRequest(string Url, byte[] Content);
