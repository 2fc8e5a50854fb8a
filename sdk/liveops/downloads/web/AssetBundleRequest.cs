namespace Kestrune.LiveOps.AssetBundleDownloading;

/// <summary>A bundle or a manifest that has come, from the web or from the disk, and has not been looked into.</summary>
public sealed record AssetBundleRequest(string Url, byte[] Content);
